import { gloss } from '../../art/palette';
import { AwardRow, Box, Caption, DarkCard, Frame, Image, LightNote, Mask, Piece, turning, View } from '../kit';

const raysId = 1;

const Figure = ({ x, label, textVar }: { x: number; label: string; textVar: string }) => (
  <Box x={x} y={396}>
    <Caption var={textVar} width={260} align="center" fontSize={68} color={gloss.gold[0]} />
    <LightNote text={label} y={88} width={260} align="center" fontSize={26} />
  </Box>
);

export default (
  <View width={720} height={1280} animations={[turning(raysId, 16)]}>
    <Mask var="Bg" alpha={0.85} />
    <Frame x={30} y={220} width={660} height={740} solid={false}>
      <Piece compId={raysId} kind="rays" x={330} y={150} width={660} height={660} anchorX={0.5} anchorY={0.5} />
      <Image skin="res/Image/Ask/confetti.png" x={-30} y={-120} width={720} height={500} />
      <DarkCard y={320} width={660} height={420} />
      <Image skin="Ask/trophy.png" x={180} width={300} height={300} />
      <Image skin="Ask/over.png" x={330} y={326} anchorX={0.5} anchorY={0.5} />
      <Figure x={60} label="答对题数" textVar="t1" />
      <Figure x={340} label="本次积分" textVar="t2" />
      <Piece kind="divider" x={130} y={542} />
      <AwardRow var="list" x={20} y={584} width={620} cellSize={116} align="center" />
    </Frame>
    <LightNote text="点击任意位置继续" y={1000} width={720} align="center" fontSize={22} />
  </View>
);
