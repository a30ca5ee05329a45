import { Caption, ContinueHint, centred, Image, Mask, motion, Piece, turning, View } from '../kit';

const [rays, friends] = [1, 2];
const arriving = motion('arriving', {
  [friends]: {
    y: [
      [0, 500, 'backOut'],
      [0.5, 390],
    ],
  },
});

export default (
  <View width={720} height={1280} animations={[turning(rays, 16), arriving]}>
    <Mask alpha={0.78} />
    <ContinueHint />
    <Piece compId={rays} kind="rays" x={360} y={600} width={960} height={960} {...centred} />
    <Image skin="res/Image/OpenFunction/xxtjs.png" x={360} y={300} {...centred} />
    <Image compId={friends} skin="res/Image/Role/presenting.png" y={390} />
    <Image skin="res/Image/Role/stageFront.png" y={776} />
    <Piece kind="glow" x={360} y={600} width={480} height={480} {...centred} />
    <Piece kind="pedestal" x={360} y={745} width={300} height={110} {...centred} />
    <Image var="logo" x={360} y={610} {...centred} />
    <Piece kind="ribbon_rose" x={160} y={816} width={400} height={84} />
    <Caption
      var="txt"
      x={220}
      y={820}
      width={280}
      height={62}
      align="center"
      valign="middle"
      fontSize={36}
      strokeColor="#d42f78"
    />
  </View>
);
