/*
 * Lays out the first recharge popup: a figure, three word pictures, a row of awards and a go
 * button on a framed picture. The second word picture throbs through its compId.
 */
import {
  Box,
  Caption,
  Cropped,
  DarkCard,
  Frame,
  GainButton,
  Image,
  List,
  living,
  Mask,
  RoundButton,
  Skeleton,
  swing,
  View,
} from '../kit';

/**
 * Only a single digit fits the name: 2 gives "First charge_02.png", while 10 would give "_010".
 * The middle anchor lets the throb grow evenly to all sides.
 */
const words = (number: number) => ({ skin: `res/Image/Weal/First charge_0${number}.png`, anchorX: 0.5, anchorY: 0.5 });
const offer = 1;
/**
 * Both axes share range and pace; if they differed, the words would be stretched out of shape.
 */
const throb = living('living', swing(offer, 'scaleX', 1, 1.07, 6), swing(offer, 'scaleY', 1, 1.07, 6));

export default (
  <View width={720} height={1280} animations={[throb]}>
    <Mask alpha={0.75} />
    <Frame x={20} y={150} width={680} height={940}>
      <Image skin="res/Image/Weal/firstRecharge.png" width={680} height={940} />
      <Cropped width={420} height={640}>
        <Skeleton url="res/DragonBones/Weal/star.sk" x={176} y={1030} />
      </Cropped>
      <Image {...words(1)} x={340} y={70} />
      <Image {...words(2)} compId={offer} x={486} y={250} />
      <Image {...words(3)} x={486} y={330} />
      <Caption text="林夏带着见面礼等你" x={336} y={370} width={300} align="center" strokeColor="#9e2672" stroke={5} />
      <DarkCard x={40} y={620} width={600} height={186}>
        <List var="awardList" x={300} y={18} anchorX={0.5} height={156} repeatY={1} spaceX={56}>
          <Box width={104} height={156} />
        </List>
      </DarkCard>
      <GainButton var="btn_go" dot="dot" x={180} y={820} width={320} height={86} />
      <RoundButton var="btn_close" x={616} y={48} />
    </Frame>
  </View>
);
