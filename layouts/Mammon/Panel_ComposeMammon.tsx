/*
 * Lays out the screen where treasures are melted into a better one: the target above the furnace,
 * an extra material beside it, and a row of material settings below. The flames have a motion of
 * their own, while `made` lights the `Splendour` and shows the result over the target.
 */
import { range } from '../../tables/make';
import { Box, centredText, GainButton, Image, LightText, living, OtherButton, Piece, swing } from '../kit';
import { cream, Gilded, Inlay, made, moving, Plus, Setting, Shrine, Splendour } from './parts/temple';

/**
 * Has to differ from the ids in `moving`, 11 to 13, which `made` uses in the same view.
 */
const fire = 1;
/**
 * The flames are anchored at their bottom edge, so they stretch and lean while their foot stays at
 * `y` 292.
 */
const burning = living('burning', swing(fire, 'scaleY', 1, 1.12, 12), swing(fire, 'skewX', -3, 3, 9));

/**
 * The prize starts at alpha 0, and `made(true)` fades it out again by 1.8 seconds. A cell of 130
 * at scale 1.6 is 208 wide, so -104 centres it on the target.
 */
export default (
  <Shrine title="宝物合成" height={1020} help animations={[burning, made(true)]}>
    <Image skin="res/Image/Mammon/alcove.png" width={640} height={400} />
    <Image skin="res/Image/Mammon/furnace.png" y={190} width={640} height={330} />
    <Image
      skin="res/Image/Mammon/flames.png"
      compId={fire}
      x={320}
      y={292}
      width={240}
      height={260}
      anchorX={0.5}
      anchorY={1}
    />
    <Setting var="targetBox" x={320} y={184}>
      <Image name="imgBg" skin="Mammon/chest.png" x={15} y={12} width={100} height={100} alpha={0.35} />
      <Plus x={35} y={32} width={60} height={64} />
    </Setting>
    <Box var="extraMaterialBox" x={516} y={16} width={104} height={140}>
      <Box name="itemContainer" scaleX={0.8} scaleY={0.8} />
      <Gilded text="额外消耗" y={104} width={104} align="center" fontSize={22} />
    </Box>
    <Inlay y={534} width={640} height={220} />
    <LightText var="textNeed" y={546} width={640} height={48} color={cream} fontSize={26} {...centredText} />
    {range(0, 4).map(i => (
      <Setting var={`componentBox${i}`} x={72 + 124 * i} y={668} size={104}>
        <Piece kind="lock" name="imgLock" x={39} y={34} width={52} height={58} />
        <Plus x={35} y={32} width={60} height={64} />
      </Setting>
    ))}
    <OtherButton var="btnAddAll" label="一键放入" x={60} y={774} width={240} />
    <GainButton var="btnCompose" label="合成" x={340} y={774} width={240} />
    <Splendour x={320} y={184} />
    <Box compId={moving.prize} x={320} y={184} alpha={0} mouseEnabled={false}>
      <Box var="madeContainer" x={-104} y={-104} scaleX={1.6} scaleY={1.6} />
    </Box>
  </Shrine>
);
