/** Everybody's listings: the categories, the filters, the list, and the counter where one is bought. */
import {
  Box,
  type BoxProps,
  Button,
  Caption,
  GainButton,
  GoldText,
  Image,
  type ImageProps,
  LightNote,
  LightText,
  Piece,
  PillTabs,
  RoundButton,
  Rows,
  rim,
  SmallButton,
  skin,
  Text,
} from '../../kit';
import { Diamond, pageTop, tagInk } from './pieces';

/**
 * Anchored at its vertical middle, so y is the centre line: y 58 in a row covers 41 to 75. It
 * starts hidden, and neither use below gives it an x or a skin, so the code that shows it has to
 * supply both.
 */
const Arrow = (image: ImageProps) => <Image width={28} height={34} anchorY={0.5} visible={false} {...image} />;

/**
 * The categories take 8 to 160, so 168 leaves a gap of 8, and 168 + 544 = 712 leaves the same
 * margin at the right of a 720 wide screen.
 */
const column = { x: 168, width: 544 };
/**
 * With no space between rows, the 584 high list shows five whole rows (570) and a 14 high strip of
 * the sixth.
 */
const row = { width: column.width, height: 114 };
/**
 * Three keys at x 0, 184 and 368 fill the column with gaps of 8, since 368 + 176 = 544. The option
 * list below takes its width and its y from here too.
 */
const key = { width: 176, height: 58 };

/**
 * Number counts from 1 and settles both place and icon: number 3 sits at y 168 and uses
 * icon_tabs_003. Tabs are 94 high but step by 84, so each later one covers the last 10 of the one
 * before. The two zeros in the icon's path are fixed, which suits single digits only, and icon 006
 * is already used by the hint at the counter.
 */
const Category = ({ name, label, number }: { name: string; label: string; number: number }) => (
  <Image name={name} skin="Market/left_tabs_common.png" y={(number - 1) * 84} width={152} height={94}>
    <Image name="tabImg" skin={`Market/icon_tabs_00${number}.png`} x={6} y={10} width={60} height={60} />
    <Text name="tabName" text={label} x={62} width={80} height={80} align="center" valign="middle" fontSize={23} bold />
  </Image>
);

/**
 * The caller's props come last, so they can replace the skin and size given before them. Both
 * triangles sit on the same spot with the closed one showing; opening or closing the key has to
 * flip the two together.
 */
const FilterKey = ({ label, ...box }: BoxProps & { label: string }) => (
  <Button {...skin('input')} {...key} {...box}>
    <Text name="caption" text={label} x={10} width={124} height={key.height} align="center" valign="middle" bold />
    <Piece kind="triangle" name="imgBase" x={132} y={18} />
    <Piece kind="triangle_up" name="imgOpenBase" x={132} y={18} visible={false} />
  </Button>
);

/**
 * One template for the rows of the list, so its parts carry a name and not a var, which leaves
 * labScore and upArrow free as vars at the counter. The focus picture comes right after the
 * background and before the rest, so a picked row is lit without hiding its text. The total and
 * the unit price share x 442 and width 90, which keeps the two numbers centred under each other.
 */
const listing = (
  <Box {...row} solid>
    <Image name="imgBg" skin="res/Image/Market/row.png" {...row} />
    <Image name="imgFocus" skin="res/Image/Market/rowPicked.png" {...row} visible={false} />
    <Box name="item" x={9} y={8} />
    <LightText name="labGoodsName" x={116} y={11} fontSize={25} bold />
    <Image name="imgLock" skin="Market/padlock.png" y={9} width={27} height={28} visible={false} />
    <LightNote text="Lv." x={116} y={47} />
    <LightText name="labLev" x={146} y={47} fontSize={20} />
    <GoldText name="labScore" x={190} y={47} fontSize={20} />
    <Arrow name="upArrow" y={58} />
    <Image skin="Market/clock.png" x={114} y={77} width={22} height={22} />
    <LightNote name="labTime" x={140} y={77} />
    <LightNote name="labSeller" x={236} y={77} width={142} align="right" color="#a892e0" />
    <Image skin="Market/priceTag.png" x={388} y={14} width={148} height={52} />
    <Diamond x={410} y={23} />
    <Text
      name="totalDiamond"
      x={442}
      y={14}
      width={90}
      height={50}
      align="center"
      valign="middle"
      fontSize={28}
      bold
      color={tagInk}
    />
    <LightNote text="单价" x={400} y={74} />
    <LightText name="perDiamond" x={442} y={74} width={90} align="center" fontSize={20} />
  </Box>
);

/**
 * Has two states on the same ground: the hint, which shows first, and the picked item's details.
 * Switching has to change both boxes, or they overlap. Within the details, the mark for the
 * player's own goods lies over the buy button (370 to 526 against 374 to 524) and is drawn after
 * it, so those two are alternatives as well.
 */
const Counter = (box: BoxProps) => (
  <Box {...box}>
    <Image skin="res/Image/Market/counter.png" width={544} height={132} />
    <Box var="buyHint">
      <Image skin="Market/icon_tabs_006.png" x={40} y={22} width={88} height={88} />
      <LightText text="点选一件商品，到柜台来结账" x={146} height={132} valign="middle" fontSize={26} color="#c9f5e8" />
    </Box>
    <Box var="buyView" width={544} height={132} visible={false}>
      <LightText var="buyGoodsName" x={142} y={18} fontSize={25} bold />
      <Diamond x={140} y={50} />
      <GoldText var="labCost" x={178} y={50} fontSize={29} />
      <LightText var="labScore" x={142} y={88} fontSize={20} color="#c9f5e8" />
      <Arrow var="upArrow" y={99} />
      <GainButton var="btnBuy" label="购买" x={374} y={31} width={150} />
      <Image var="mySellImg" skin="Market/mine.png" x={370} y={24} width={156} height={84} visible={false} />
    </Box>
  </Box>
);

/**
 * The page is shifted down by pageTop as a whole, so the inner y values count from there. The top
 * strip holds one of two sets: the motto with the sorting key, showing at first, or the three
 * filter keys; the star key and the sorting key share x 368, so the sets must not be mixed. The
 * strip and the drop-down come after the list because later siblings are drawn on top, and the
 * open drop-down (62 to 490) hangs over the rows. It shows six whole options of 67 in its 418. It
 * opens at x 0 and has to be moved under the key that was pressed.
 */
export const ListingsPage = (box: BoxProps) => (
  <Box y={pageTop} {...box}>
    <Box var="leftTabBox" x={8}>
      <Image name="crates" skin="res/Image/Market/crates.png" y={656} width={152} height={204} />
      <Category name="tabAll" label="全部" number={1} />
      <Category name="tabMaleEquip" label="男设备" number={2} />
      <Category name="tabFemaleEquip" label="女设备" number={3} />
      <Category name="tabShow" label="外观" number={4} />
      <Category name="tabGoods" label="道具" number={5} />
      <PillTabs name="detailTab" direction="vertical" x={6} width={136} space={4} labelSize={22} visible={false} />
    </Box>
    <Box name="equipView" x={column.x}>
      <Rows var="contentList" y={68} width={column.width} height={584} spaceY={0}>
        {listing}
      </Rows>
      <Box var="noGoods" y={200} visible={false}>
        <Image skin="res/Image/Market/market07.png" x={152} width={240} height={190} />
        <LightNote text="暂时没人出售这类商品" y={210} width={column.width} align="center" fontSize={26} />
      </Box>
      <Box var="checkBox" y={660} width={156} height={56} solid>
        <Piece kind="check_off" y={6} width={44} height={44} />
        <Piece kind="check_on" var="ImgSelect" y={6} width={44} height={44} visible={false} />
        <LightText text="密码商品" x={52} height={56} valign="middle" fontSize={22} />
      </Box>
      <Box name="page" x={172} y={658}>
        <Piece kind="pill_night" x={30} y={8} width={160} height={44} />
        <LightText var="labPage" text="1/1" x={58} width={104} height={58} align="center" valign="middle" bold />
        <RoundButton kind="left" var="btnPre" width={58} height={61} />
        <RoundButton kind="right" var="btnNext" x={162} width={58} height={61} />
      </Box>
      <SmallButton var="btnRefresh" tone="sky" x={412} y={660}>
        <Image skin="Market/refresh.png" x={20} y={12} width={28} height={28} />
        <Caption text="刷新" x={56} height={52} valign="middle" strokeColor={rim('sky')} />
      </SmallButton>
      <Counter y={724} />

      <FilterKey var="btnQuality" label="品质" visible={false} />
      <FilterKey var="btnStage" label="阶级" x={184} visible={false} />
      <FilterKey var="btnStar" label="星级" x={368} visible={false} />
      <FilterKey var="btnOder" label="排序选择" x={368} />
      <Box var="motto">
        <Piece kind="pill_night" y={5} width={356} height={48} />
        <LightNote
          text="每件寄售24小时，先到先得"
          width={356}
          height={key.height}
          align="center"
          valign="middle"
          fontSize={22}
        />
      </Box>
      <Box var="selectTypeList" y={key.height + 4} visible={false} overlaps>
        <Piece kind="card" name="ImgListBg" width={key.width} height={428} solid />
        <Rows var="optionList" y={5} width={key.width} height={418} spaceY={0}>
          <Box width={key.width} height={67} solid>
            <Piece kind="card_mist" x={10} y={5} width={156} height={57} />
            <Text name="label" width={key.width} height={65} align="center" valign="middle" />
          </Box>
        </Rows>
      </Box>
    </Box>
  </Box>
);
