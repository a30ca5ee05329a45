/*
 * Lays out a window with three ranked places at the top, a three-column list of red envelopes
 * under them and two buttons at the foot. Each list cell holds both its sealed and its unsealed
 * look, with the unsealed picture and textOpened hidden at first, so the view has to switch them
 * per item.
 */
import { Box, Frame, GainButton, Image, List, living, Mask, OtherButton, RoundButton, swing, View } from '../kit';
import { Gilt, HeadBox, NoEnvelopes } from './parts/pieces';

/**
 * Each x is the left edge of a 180 wide rankBox, and the picture is centred on x + 90: the first
 * starts at 250 + 90 - 56 = 284. Sizes and tops go together so that the names line up, since 186 +
 * 112 + 2 and 206 + 92 + 2 are both 300. The vacant picture is a sibling of rankBox, so it stays
 * when the box is hidden.
 */
const places = [
  { x: 250, y: 186, size: 112 },
  { x: 64, y: 206, size: 92 },
  { x: 436, y: 206, size: 92 },
];
const lanterns = [52, 628];
/**
 * The ids count from 1 and must match the compId given to each lantern image below.
 */
const swaying = living('living', ...lanterns.map((_, i) => swing(i + 1, 'rotation', -6, 6, 3 + i)));

/**
 * The list fits its three columns exactly, 3 * 188 + 2 * 12 = 588, so cell width, gap and repeatX
 * must change together.
 */
export default (
  <View width={720} height={1280} animations={[swaying]}>
    <Mask />
    <Frame x={20} y={70} width={680} height={1140}>
      <Image skin="res/Image/RedEnvelope/gate.png" width={680} height={1140} />
      {lanterns.map((x, i) => (
        <Image skin="RedEnvelope/lantern.png" compId={i + 1} x={x} y={104} width={72} height={140} anchorX={0.5} />
      ))}
      <RoundButton var="btnClose" x={610} />

      {places.map(({ x, y, size }, i) => [
        <Image skin="RedEnvelope/vacant.png" x={x + 90 - size / 2} y={y} width={size} height={size} />,
        <Box var={`rankBox${i}`} x={x} y={y} width={180} height={180}>
          <HeadBox size={size} x={90 - size / 2} />
          <Image skin={`Rank/crown_${i + 1}.png`} x={58} y={-42} width={64} height={50} />
          <Gilt name="textName" y={size + 2} width={180} height={32} color="#ffffff" />
          <Gilt name="textNum" y={size + 34} width={180} height={30} />
        </Box>,
      ])}

      <List
        var="redEnvelopeList"
        x={46}
        y={408}
        width={588}
        height={594}
        repeatX={3}
        spaceX={12}
        spaceY={10}
        vScrollBarSkin=""
      >
        <Box width={188} height={256}>
          <Image name="imgUnopenedBase" skin="RedEnvelope/sealed.png" width={188} height={256} />
          <Image name="imgOpenedBase" skin="RedEnvelope/unsealed.png" width={188} height={256} visible={false} />
          <HeadBox size={76} x={56} y={20} />
          <Image name="btnOpen" skin="RedEnvelope/coin.png" x={55} y={108} width={78} height={78} />
          <Gilt name="textOpened" visible={false} y={150} width={188} height={36} fontSize={26} />
          <Gilt name="textName" x={4} y={200} width={180} height={36} color="#ffffff" />
        </Box>
      </List>
      <NoEnvelopes var="noEnvelopes" text="还没有红包，做第一个发红包的人吧" x={40} y={550} />

      <OtherButton var="btnRank" label="红包榜" x={60} y={1030} width={250} height={78} />
      <GainButton var="btnSend" label="发红包" dot="imgRedPoint" x={370} y={1030} width={250} height={78} />
    </Frame>
  </View>
);
