/*
 * Shows how a fight ended, on a dimmed screen that asks for a tap to go on. Rays turn behind the
 * verdict, while NodeInfo gathers the map's name, the boss, the remaining HP and a bar with star
 * marks. Texts and pictures without content here are to be filled through their vars. Numbers
 * given as compId tie the two animations to their nodes.
 */
import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  centred,
  HpBar,
  Image,
  keys,
  LightNote,
  Mask,
  motion,
  Piece,
  springFrom,
  turning,
  View,
} from '../kit';

/**
 * Each number must stand both in a motion and as the compId of its node, and differ from the
 * other.
 */
const [rays, grade] = [1, 2];
/**
 * Keys are pairs of time and value: the grade's alpha is 0 at 0.35 and 1 at 0.45. It stands after
 * the spread, so it wins over an alpha from springFrom.
 */
const stamping = motion('stamping', { [grade]: { ...springFrom(3, 0.3, 0.35), alpha: keys(0.35, 0, 0.45, 1) } });

/** So many stars on a pin. */
const Mark = ({ stars }: { stars: number }) => (
  <Box name={`Cond${stars}`}>
    <Image skin="CardFight/markPin.png" x={-9} y={-6} />
    {Array.from({ length: stars }, (_, i) => (
      <Piece
        kind="star_on"
        name={`ImageStar${i + 1}`}
        x={(i - (stars - 1) / 2) * 32}
        y={62}
        width={36}
        height={36}
        {...centred}
      />
    ))}
  </Box>
);

/**
 * Cond1 to Cond3 get no x here, so they lie on one another until each is placed along the bar. The
 * countdown TxtClickTime is a caption of its own: eight characters of size 26 from x 214 end near
 * 422, just before its 434.
 */
export default (
  <View width={720} height={1280} animations={[turning(rays, 16), stamping]}>
    <Mask alpha={0.72} />
    <Piece var="rays" compId={rays} kind="rays" x={360} y={330} width={760} height={760} {...centred} />
    <Box var="NodeInfo" y={410} width={720} height={520}>
      <Image skin="res/Image/CardFight/verdict.png" />
      <Caption var="TextMapName" y={52} width={720} align="center" fontSize={38} stroke={6} strokeColor="#35188f" />
      <Box var="BossInfo" x={85} y={126} width={550} height={140}>
        <Image var="ImageIcon" x={4} y={10} width={110} height={110} />
        <Image skin="CardFight/headFrame.png" y={6} />
        <Caption var="TextName" x={136} y={6} width={264} fontSize={27} strokeColor={colour.night} />
        <LightNote text="人气" x={404} y={12} />
        <Caption var="TextPower" x={450} y={8} width={110} color="#ffe56d" strokeColor={colour.night} />
        <LightNote var="TextWord" x={136} y={54} width={414} height={70} fontSize={23} wordWrap />
      </Box>
      <Caption var="TextHp" x={85} y={322} width={300} fontSize={34} color="#8fe0ff" strokeColor={colour.night} />
      <HpBar var="HpSlider" side="role" x={85} y={386}>
        {[1, 2, 3].map(stars => (
          <Mark stars={stars} />
        ))}
      </HpBar>
      <Image var="ImgSliderState" compId={grade} x={540} y={322} {...centred} rotation={-8} />
    </Box>
    <Image var="ImgWin" x={361} y={330} {...centred} />
    <Caption text="点击任意位置继续" x={214} y={980} fontSize={26} color={colour.lilac} strokeColor={colour.night} />
    <Caption var="TxtClickTime" x={434} y={980} width={90} fontSize={26} color="#ffe56d" strokeColor={colour.night} />
  </View>
);
