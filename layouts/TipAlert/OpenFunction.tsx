import { colour } from '../../art/palette';
import { Caption, Image, Mask, Piece, turning, View } from '../kit';

export default (
  <View width={720} height={1280} animations={[turning(1, 16)]}>
    <Mask alpha={0.78} />
    <Piece compId={1} kind="rays" x={360} y={600} width={960} height={960} anchorX={0.5} anchorY={0.5} />
    <Image skin="res/Image/OpenFunction/xxtjs.png" x={360} y={350} anchorX={0.5} anchorY={0.5} />
    <Piece kind="glow" x={360} y={600} width={480} height={480} anchorX={0.5} anchorY={0.5} />
    <Piece kind="pedestal" x={360} y={735} width={300} height={110} anchorX={0.5} anchorY={0.5} />
    <Image var="logo" x={360} y={600} anchorX={0.5} anchorY={0.5} />
    <Piece kind="ribbon_rose" x={160} y={800} width={400} height={84} />
    <Caption
      var="txt"
      x={220}
      y={804}
      width={280}
      height={62}
      align="center"
      valign="middle"
      fontSize={36}
      strokeColor="#d42f78"
    />
    <Caption text="点击任意位置继续" y={1000} width={720} align="center" fontSize={22} color={colour.lilac} />
  </View>
);
