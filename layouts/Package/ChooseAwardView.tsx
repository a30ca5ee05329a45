/*
 * Lets the player pick one award from a gift package and set how many packages to open. An open
 * gift with three fluttering streamers rises above a dark panel that holds the award list, the
 * number owned, the stepper and the button. Panel and ribbon are drawn after the gift and so cover
 * its lower part.
 */
import {
  Box,
  Caption,
  DarkPaper,
  Frame,
  GoldText,
  Image,
  LightNote,
  List,
  living,
  MainButton,
  Mask,
  Piece,
  RoundButton,
  rim,
  Stepper,
  swing,
  View,
} from '../kit';

/**
 * compId does three jobs: it ties a streamer to its swing, picks the picture caidai_1 to caidai_3,
 * and sets the swing's last number. Renumbering therefore changes all three.
 */
const streamers = [
  { compId: 1, x: 130, y: 150 },
  { compId: 2, x: 310, y: 70 },
  { compId: 3, x: 490, y: 150 },
];
/**
 * The last argument comes to 3, 4 and 5, so the streamers do not swing in step.
 */
const flutter = streamers.map(({ compId }) => swing(compId, 'rotation', -5, 5, 2 + compId));

/**
 * In each award cell ImgSelected starts hidden and holds both the frame and the tick, so one
 * switch marks the choice.
 */
export default (
  <View width={720} height={1280} animations={[living('living', ...flutter)]}>
    <Mask alpha={0.7} />
    <Frame x={50} y={140} width={620} height={900}>
      <Piece kind="rays" x={40} y={-60} width={540} height={540} />
      {streamers.map(streamer => (
        <Image skin={`res/Image/Package/caidai_${streamer.compId}.png`} anchorX={0.5} anchorY={0.5} {...streamer} />
      ))}
      <Image skin="res/Image/Package/openGift.png" x={140} y={50} width={340} height={280} />
      <Piece kind="popup_dark" y={310} width={620} height={590} />
      <Piece kind="ribbon_rose" x={120} y={280} width={380} height={76} />
      <Caption
        var="title"
        x={180}
        y={286}
        width={260}
        height={52}
        align="center"
        valign="middle"
        fontSize={32}
        strokeColor={rim('rose')}
      />
      <RoundButton var="btnClose" x={572} y={292} />
      <LightNote text="挑一样带走，长按可查看详情" y={370} width={620} align="center" fontSize={22} />
      <DarkPaper x={54} y={412} width={512} height={220}>
        <List var="awardList" x={256} y={24} anchorX={0.5} width={485} height={196} repeatY={1} hScrollBarSkin="">
          <Box width={130.7} height={196}>
            <Box name="ImgSelected" visible={false}>
              <Piece kind="frame_select" x={2} y={2} width={127} height={127} />
              <Piece kind="tick" x={88} y={-6} width={44} height={44} />
            </Box>
          </Box>
        </List>
      </DarkPaper>
      <LightNote text="拥有礼包" x={52} y={676} fontSize={24} />
      <GoldText var="labNum" x={158} y={673} width={100} fontSize={28} />
      <Stepper minus="btnReduce" plus="btnAdd" input="inputNum" x={276} y={660} />
      <MainButton var="btnUse" label="使用" x={170} y={768} width={280} height={84} />
    </Frame>
  </View>
);
