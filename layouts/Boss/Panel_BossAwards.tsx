import {
  Box,
  Confetti,
  centred,
  Frame,
  GainButton,
  Image,
  List,
  Mask,
  motion,
  Piece,
  popping,
  Skeleton,
  Sprite,
  springFrom,
  turning,
  View,
} from '../kit';

const [rays, player, guest, contract, title, awards] = [1, 2, 3, 4, 5, 6];

/** From a side of the screen to the contract. */
const stepUp = (from: number, to: number) => ({
  x: [
    [0, from, 'quintOut'],
    [0.5, to],
  ] as [number, number, string?][],
});

const arriving = motion('arriving', {
  [player]: stepUp(-200, 56),
  [guest]: stepUp(900, 570),
  [contract]: springFrom(0, 0.4, 0.4),
  [title]: springFrom(2.2, 0.4, 0.2),
  [awards]: springFrom(0, 0.4, 0.6),
});

export default (
  <View width={720} height={1280} animations={[turning(rays, 16), arriving, popping]}>
    <Mask alpha={0.8} />
    <Frame y={130} width={720} height={960}>
      <Piece compId={rays} kind="rays" x={360} y={220} width={860} height={860} {...centred} />
      <Sprite var="winAniNode2" x={104} y={-80} />
      <Box var="player" compId={player} x={56} y={24} scaleX={0.42} scaleY={0.42} />
      <Skeleton var="guestFigure" compId={guest} x={570} y={420} />
      <Image skin="res/Image/Ballroom/contract.png" compId={contract} x={360} y={180} {...centred} />
      <Image skin="res/Image/CardFight/verdict.png" y={420} width={720} height={500} />
      <Image skin="res/Image/Ballroom/agreed.png" compId={title} x={360} y={420} {...centred} />
      <Sprite var="winAniNode1" x={104} y={-40} />
      <List
        var="awardList"
        compId={awards}
        x={361}
        y={536}
        height={226}
        anchorX={0.5}
        spaceX={22}
        spaceY={18}
        vScrollBarSkin=""
      >
        <Box width={104} height={104} />
      </List>
      <GainButton var="btn_ok" label="收下" x={230} y={798} width={260} height={80} />
    </Frame>
    <Confetti />
  </View>
);
