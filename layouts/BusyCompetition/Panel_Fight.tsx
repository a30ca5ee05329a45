/*
 * Lays out the duel: a moving background, the scoreboard, two fighters, a panel for each of them,
 * and the items with their tips. Children are drawn in the order they stand in, from the scene up
 * to the tips. `SidePanel` builds both panels with the same inner names, so the view can fill
 * either with the same code and tell them apart by `RoleUI1` and `RoleUI2`. Items and tips start
 * hidden.
 */
import { colour } from '../../art/palette';
import {
  Box,
  Caption,
  centred,
  centredText,
  GoldText,
  Image,
  LightText,
  living,
  Piece,
  SmallButton,
  Sprite,
  swing,
  View,
} from '../kit';

/**
 * The compIds link the four pictures to their swings in `alive`, so a number must not be used
 * twice in this view.
 */
const [leftBeam, rightBeam, leftFans, rightFans] = [1, 2, 3, 4];
/**
 * An outline in the night colour keeps the captions readable on the pictures. It is spread last,
 * so it wins over a stroke colour set earlier.
 */
const night = { strokeColor: colour.night };

/**
 * The beams mirror each other, -16 to -4 against 4 to 16, and the fans move 12 up and down in
 * opposite directions. The last numbers differ within a pair, so the two sides do not stay in
 * step.
 */
const alive = living(
  'living',
  swing(leftBeam, 'rotation', -16, -4, 2),
  swing(rightBeam, 'rotation', 4, 16, 3),
  swing(leftFans, 'y', 986, 998, 14),
  swing(rightFans, 'y', 998, 986, 12),
);

/** The head stands at the edge of the screen, the used items begin at its centre. */
function SidePanel({ name, isLeft }: { name: string; isLeft: boolean }) {
  // Part of the file name of the corner picture, so a new tone needs a picture `corner_` with that
  // name.
  const tone = isLeft ? 'rose' : 'sky';
  // The right panel mirrors the left one in its width of 344: the head moves from 12 to 344 - 12 -
  // 96 = 236, the texts from 122 to 344 - 122 - 200 = 22. After a change of one side or of a
  // width, work out the other side again.
  const [head, texts] = isLeft ? [12, 122] : [236, 22];
  return (
    <Box var={name} x={isLeft ? 8 : 368} y={822} width={344} height={190} mouseThrough>
      <Image skin={`BusyCompetition/corner_${tone}.png`} width={344} height={120} />
      <Image name="ImgRole" x={head + 4} y={14} width={88} height={88} />
      <Image skin="BusyCompetition/portraitFrame.png" x={head} y={10} width={96} height={108} />
      <Caption name="TxtLv" x={head + 38} y={91} width={44} height={24} fontSize={20} {...centredText} {...night} />
      <Caption name="TxtName" x={texts} y={10} width={200} height={36} fontSize={26} valign="middle" {...night} />
      <Box name="SliderHp" x={texts} y={52} width={200} height={22}>
        <Image skin="BusyCompetition/hpBed.png" x={-3} y={-3} width={206} height={28} />
        <Image name="ProgressFront" skin="BusyCompetition/hp.png" sizeGrid="0,4,0,4" width={200} height={22} />
      </Box>
      <Caption name="TxtHp" x={texts} y={49} width={200} height={28} fontSize={20} {...centredText} {...night} />
      <Caption text="人气" x={texts} y={80} width={48} height={30} fontSize={20} valign="middle" {...night} />
      <GoldText name="TxtPower" x={texts + 52} y={80} width={148} height={30} valign="middle" stroke={4} {...night} />
      <Sprite name="BuffNode" x={isLeft ? 282 : 8} y={124} scaleX={1.3} scaleY={1.3} />
    </Box>
  );
}

/**
 * The edges of 26 are not stretched, so one picture serves plates of height 170 and 100.
 */
const tipPlate = { skin: 'BusyCompetition/tip.png', sizeGrid: '26,26,26,26' };
/**
 * Makes the two lines of a tip, counted from the top of its plate at `y`. With -124 the name
 * stands at -112 and the text at -70. One tip has the lines beside the plate and passes the
 * plate's y, the other has them inside the plate and passes 0.
 */
const description = (y: number) => [
  <LightText name="TxtName" x={16} y={y + 12} width={229} height={36} fontSize={28} bold {...centredText} />,
  <LightText name="TxtDes" x={16} y={y + 54} width={229} height={40} fontSize={22} align="center" wordWrap />,
];

/**
 * `ShopItems` hangs from its lower edge: the plate has `anchorY` 1 and the items stand at -147.
 * `ShopItemFab` has a `name` and no `var`, unlike the nodes around it, so look it up by name.
 * `ShopTipClickMask` must stay after the items and before the tips: there it catches touches
 * beside a tip and leaves the button on it free. The pivot of `TipView` puts its top edge 18 below
 * the point where the tip is placed, about centred on it.
 */
export default (
  <View width={720} height={1280} animations={[alive]}>
    <Image var="BgScene" width={720} height={1280} />
    {[leftBeam, rightBeam].map((compId, i) => (
      <Image compId={compId} skin="res/Image/Duel/beam.png" x={60 + 600 * i} width={340} height={860} anchorX={0.5} />
    ))}
    <Image compId={leftFans} skin="res/Image/Duel/fans_1.png" y={986} width={380} height={290} />
    <Image compId={rightFans} skin="res/Image/Duel/fans_2.png" x={340} y={986} width={380} height={290} />
    <Image skin="res/Image/Duel/scoreboard.png" x={190} width={340} height={196} />
    <Image var="ImgState" x={360} y={76} {...centred} />
    <GoldText var="TxtTime" x={270} y={118} width={180} height={52} fontSize={44} {...centredText} />

    <Sprite var="RoleLeft" x={180} y={752} scaleX={1.7} scaleY={1.7} mouseEnabled={false} />
    <Sprite var="RoleRight" x={540} y={752} scaleX={1.7} scaleY={1.7} mouseEnabled={false} />
    <SidePanel name="RoleUI1" isLeft />
    <SidePanel name="RoleUI2" isLeft={false} />

    <Sprite var="ShopItems" y={1162} visible={false}>
      <Piece kind="panel_dark" name="Bg" x={8} width={704} height={159} anchorY={1} />
      <Sprite name="ItemNode" x={23} y={-147} />
      <LightText name="TxtTip" y={-40} width={720} height={36} fontSize={22} {...centredText} />
    </Sprite>
    <Box name="ShopItemFab" width={104} height={104} visible={false}>
      <Image name="Bg" skin="BusyCompetition/strategy.png" width={104} height={104} />
      <Image name="ImgItem" x={8} y={8} width={88} height={88} />
      <Image name="ImgUsed" skin="BusyCompetition/used.png" x={-4} y={-4} width={84} height={36} />
      <Piece kind="frame_select" name="ImgSelect" x={-6} y={-6} width={116} height={116} />
      <Caption name="TxtCount" x={36} y={72} width={60} height={28} align="right" {...night} />
    </Box>

    <Sprite var="ShopTipClickMask" width={720} height={1280} visible={false} />
    <Sprite var="ShopItemTip" visible={false} overlaps>
      <Image {...tipPlate} y={-124} width={261} height={170} solid />
      {description(-124)}
      <SmallButton name="BtnUse" label="使用" x={64} y={-26} />
    </Sprite>
    <Sprite var="RoleUIShopItemTip" mouseThrough visible={false} overlaps>
      <Image {...tipPlate} name="TipView" width={261} height={100} pivotX={130} pivotY={-18}>
        {description(0)}
      </Image>
    </Sprite>
  </View>
);
