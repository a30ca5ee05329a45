/*
 * Lays out the window where idle equipment is picked and recycled. From top to bottom come a
 * clipped scene with the mill, three filters, five colour chips, the list of cells, the expected
 * yield and the count with its button. The chips, cells and filters are found by name or var, and
 * their texts and contents are filled in from outside.
 */
import {
  Box,
  DarkPaper,
  DropDown,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  MainButton,
  Mask,
  Piece,
  Skeleton,
  View,
  Window,
} from '../kit';
import { PickCell, SweptUp } from '../kit/recycling';

/**
 * The mask, both pictures and their box share this size. The mask clips the box, so the mechanic,
 * who stands at y 440, shows nothing below 240.
 */
const corner = { width: 640, height: 240 };
/**
 * Five chips, 130 apart, end at 4 * 130 + 120 = 640, the width of the list. ClickArea has the same
 * size and comes last, so it covers the whole chip.
 */
const chip = { width: 120, height: 48 };
/** How many options each filter shows at once. */
const filterRows = [3, 6, 4];

/**
 * The filters stand above the chips on the screen but come last in the tree, so that an open one
 * lies over the chips and the list. They are 216 apart and 208 wide, which ends at 640 too. Their
 * vars count from 0, filterBox0 to filterBox2, while EquipColor counts from 1.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="设备回收" close="btn_close" y={24} height={1232} dark>
      <Box {...corner}>
        <Piece kind="mask" renderType="mask" {...corner} />
        <Image skin="res/Image/CardRecycle/scrapCorner.jpg" {...corner} />
        <Skeleton url="res/DragonBones/CardRecycle/mechanic.sk" x={516} y={440} scaleX={0.68} scaleY={0.68} />
        <Image skin="res/Image/CardRecycle/scrapBench.png" {...corner} />
        <Skeleton
          var="mill"
          url="res/DragonBones/CardRecycle/scrapMill.sk"
          x={292}
          y={224}
          scaleX={0.52}
          scaleY={0.52}
        />
      </Box>

      {[1, 2, 3, 4, 5].map((color, i) => (
        <Box var={`EquipColor${color}`} x={i * 130} y={318} {...chip}>
          <Piece kind="row_dark" {...chip} />
          <Image skin={`Common/k_${color}.png`} x={14} y={11} width={26} height={26} />
          <LightText name="Txt" x={44} width={64} height={48} align="center" valign="middle" bold />
          <Box name="ClickArea" {...chip} />
        </Box>
      ))}

      <DarkPaper y={376} width={640} height={464}>
        <List var="itemList" y={6} width={640} height={452} repeatX={4} vScrollBarSkin="">
          <PickCell size={117}>
            <Box name="ClickArea" width={117} height={117} />
          </PickCell>
        </List>
        <SweptUp text="没有闲置的设备" x={120} y={100} />
      </DarkPaper>

      <DarkPaper kind="card_dusk" y={852} width={640} height={170}>
        <Piece kind="glow" x={120} y={5} width={400} height={160} alpha={0.4} />
        <LightNote text="回收可得" x={22} y={14} fontSize={22} />
        <Box var="ItemRecycle" x={255} y={22} />
        <LightNote var="noYield" text="选中设备，看看能换到什么" y={72} width={640} align="center" fontSize={24} />
      </DarkPaper>
      <GoldText var="textCount" x={20} y={1034} width={300} height={76} valign="middle" fontSize={28} />
      <MainButton var="btnRecycle" label="回收" x={420} y={1034} width={220} height={76} />

      {filterRows.map((rows, i) => (
        <DropDown var={`filterBox${i}`} x={i * 216} y={252} width={208} rows={rows} overlaps />
      ))}
    </Window>
  </View>
);
