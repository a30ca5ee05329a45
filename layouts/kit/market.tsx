/** The two pages of the market. */
import { colour } from '../../art/palette';
import { GainButton, MainButton, OtherButton, RoundButton, SmallButton } from './buttons';
import { PillTabs, Rows } from './controls';
import { Box, type BoxProps, Button, Image, type ImageProps, List, TextInput, type TextInputProps } from './engine';
import { DarkPaper, Frame, Mask } from './frames';
import { Piece, skin } from './pieces';
import { Caption, GoldText, LightNote, LightText, rim, Text } from './texts';

/**
 * Where both pages begin on the stage. `ListingsPage` puts it on its root, so its children count
 * from 0; `StallPage` leaves its root at 0 and adds `top` to its children, because its dialogs
 * cover the whole stage and must not be shifted.
 */
const top = 318;
const tagInk = '#7a3f10';

/**
 * Always takes its height from `width`, unless a caller passes a height too: a width of 44 gives
 * 44 × 44.
 */
const Diamond = ({ width = 32, ...image }: ImageProps) => (
  <Image skin="Common/token_diamond.png" width={width} height={width} {...image} />
);
/**
 * `y` is the arrow's middle: 58 in a listing makes it span 41 to 75, level with the score. Both
 * uses leave out `skin` and `x`, so whoever shows an arrow must also pick its picture and place
 * it.
 */
const Arrow = (image: ImageProps) => <Image width={28} height={34} anchorY={0.5} visible={false} {...image} />;

// Everybody's listings

const column = { x: 168, width: 544 };
/**
 * One size for a listing, its ground and its focus picture, so that the three coincide. The list
 * is 584 high without gaps, which shows five whole rows (570) and a strip of the sixth.
 */
const row = { width: column.width, height: 114 };
/**
 * Three keys with gaps of 8 fill the column exactly: they start at 0, 184 and 368, and 368 + 176
 * is 544. The list of options takes its width from here as well, and opens 4 below the key.
 */
const key = { width: 176, height: 58 };

/**
 * `number` counts from 1 and sets both the place and the icon: 5 gives y 336 and `icon_tabs_005`.
 * The step of 84 is less than the height of 94, so each tab covers the last 10 of the one above
 * it.
 */
const Category = ({ name, label, number }: { name: string; label: string; number: number }) => (
  <Image name={name} skin="Market/left_tabs_common.png" y={(number - 1) * 84} width={152} height={94}>
    <Image name="tabImg" skin={`Market/icon_tabs_00${number}.png`} x={6} y={10} width={60} height={60} />
    <Caption
      text={label}
      x={62}
      width={80}
      height={80}
      align="center"
      valign="middle"
      fontSize={23}
      strokeColor="#4a1c7d"
    />
  </Image>
);

/**
 * The two triangles lie on the same spot and tell closed from open, so code that shows one has to
 * hide the other. The caption ends at 134, about where they begin; a longer label has no room to
 * grow. `box` comes last, so a caller can override the size or hide the key.
 */
const FilterKey = ({ label, ...box }: BoxProps & { label: string }) => (
  <Button {...skin('input')} {...key} {...box}>
    <Text name="caption" text={label} x={10} width={124} height={key.height} align="center" valign="middle" bold />
    <Piece kind="triangle" name="imgBase" x={132} y={18} />
    <Piece kind="triangle_up" name="imgOpenBase" x={132} y={18} visible={false} />
  </Button>
);

/**
 * The template of a row in `contentList`. Order matters: the focus picture lies over the ground
 * but under the texts, so a picked row stays readable. `item` is an empty holder for the goods'
 * cell. `imgLock` gets no `x` here, so it has to be placed when it is shown. The total starts at
 * 442, where its diamond ends (410 + 32), and the unit price below uses the same 442 and 90 to
 * stay centred under it.
 */
const listing = (
  <Box name="render" {...row} solid>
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
 * `buyHint` and `buyView` fill the same 544 × 132, so they take turns: code that shows one must
 * hide the other, while the counter's picture stays. Inside `buyView`, `mySellImg` spans 370 to
 * 526 and so covers the buy button at 374 to 524; it comes later in order to be drawn on top.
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
 * The rail of tabs ends at 160 and the column runs from 168 to 712, which leaves 8 on each side.
 * Downwards come the keys (0 to 58), the list (68 to 652), the paging row from 658 and the counter
 * at 724. `btnStar` and `btnOder` share x 368, and `motto` lies over the places of the first two
 * keys, so these must not be visible together. `selectTypeList` opens at 62, across the list, and
 * has to stay the last child to be drawn above it. It has no `x`: it must be moved under the key
 * that opened it.
 */
export const ListingsPage = (box: BoxProps) => (
  <Box y={top} {...box}>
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
          <Box name="render" width={key.width} height={67} solid>
            <Piece kind="card_mist" x={10} y={5} width={156} height={57} />
            <Text name="label" width={key.width} height={65} align="center" valign="middle" />
          </Box>
        </Rows>
      </Box>
    </Box>
  </Box>
);

// The player's stall

const booth = { width: 234, height: 250 };
/**
 * Not the `centred` of the engine: it only centres a text across the width of a booth, and leaves
 * its `y` alone.
 */
const centred = { width: booth.width, align: 'center' } as const;

/**
 * One template for three looks of a booth. The tip of an empty booth (y 170) lies across the price
 * tag (163 to 207), so the parts of the goods have to be hidden while it shows. The shutter is the
 * last child and covers nearly the whole booth, so for a closed one it is enough to show it.
 */
const slot = (
  <Box name="render" {...booth} solid>
    <Image skin="res/Image/Market/booth.png" {...booth} />
    <LightText name="name" y={133} {...centred} fontSize={21} bold />
    <Image name="imgbg" skin="Market/priceTag.png" x={48} y={163} width={134} height={44} />
    <Diamond name="imgdiamond" x={68} y={170} width={28} />
    <Text name="price" x={96} y={163} width={82} height={42} align="center" valign="middle" bold color={tagInk} />
    <LightText name="labTime" y={210} {...centred} fontSize={22} bold />
    <LightNote name="labTip" text={'空摊位\n从下方挑选商品'} y={170} {...centred} visible={false} />
    <Image
      name="buySaleItem"
      skin="res/Image/Market/shutter.png"
      x={12}
      y={24}
      width={210}
      height={214}
      visible={false}
    >
      <Caption text="VIP4 开启" y={146} width={210} align="center" strokeColor={colour.night} />
    </Image>
  </Box>
);

/**
 * Indexes run from 0: the tabs start at 226, 386 and 546, with gaps of 8, and the names become
 * `PackTab0` to `PackTab2`. `btnBg` marks the chosen tab by laying a rose ground over the grape
 * one; it stands before the caption, which would otherwise vanish under it.
 */
const PackTab = ({ index, label }: { index: number; label: string }) => (
  <Button name={`PackTab${index}`} {...skin('btn_grape')} x={226 + 160 * index} y={top + 514} width={152} height={58}>
    <Piece kind="btn_rose" name="btnBg" width={152} height={58} visible={false} />
    <Caption text={label} width={152} height={54} align="center" valign="middle" fontSize={26} strokeColor="#4a1c7d" />
  </Button>
);

/** A stall of its own, 620 wide: the item in the upper left corner, the tax above the buttons. */
const Dialog = ({ name, title, height, children }: BoxProps & { title: string; height: number }) => (
  <Box name={name} width={720} height={1280} visible={false}>
    <Mask />
    <Frame x={50} y={(1300 - height) / 2} width={620} height={height}>
      <Piece kind="popup_dark" width={620} height={height} />
      <Image skin="res/Image/Market/canopy.png" x={-20} y={-56} width={660} height={124} />
      <Caption
        text={title}
        y={-52}
        width={620}
        height={64}
        align="center"
        valign="middle"
        fontSize={34}
        strokeColor="#35188f"
      />
      <RoundButton name="btnReturn" x={574} y={-50} />
      <Piece kind="glow" x={6} y={50} width={190} height={190} />
      {children}
      <Image name="imgVipLevelIcon" skin="Market/crown.png" x={166} y={height - 166} width={36} height={36} />
      <GoldText name="vipTxt1" x={208} y={height - 160} />
      <LightNote text="交易税率" x={276} y={height - 160} fontSize={24} />
      <GoldText name="labTaxDiscount1" x={384} y={height - 160} />
    </Frame>
  </Box>
);

/**
 * As high as the fields of `digits` and the values of `figure`, so a term lines up with either
 * when both get the same `y`. `label` is spread last and can replace the usual `x` of 56.
 */
const Term = ({ text, y, ...label }: { text: string; y: number; name?: string; x?: number }) => (
  <LightNote text={text} x={56} y={y} height={58} valign="middle" fontSize={24} {...label} />
);

/**
 * Returns two nodes, the ground and the input above it, so it is called within braces and its list
 * is flattened into the parent; as an element it would have to be a single node. The input is
 * inset by 10 on both sides: x 280 and width 132 give 290 to 402. Only digits can be typed, so
 * there is no sign or decimal point, but an empty field or 0 remains possible for the code that
 * reads it.
 */
const digits = ({ x = 0, y, width = 0, ...input }: TextInputProps) => [
  <Piece kind="input" x={x} y={y} width={width} height={58} />,
  <TextInput
    x={x + 10}
    y={y}
    width={width - 20}
    height={58}
    allow="0-9"
    align="center"
    fontSize={30}
    bold
    color={colour.ink}
    {...input}
  />,
];

/**
 * `EquipDesc` and `counter` share the first dark sheet (228 to 344), so only one of them may show
 * at a time; the counter is the one visible at first. `maxLength` caps the number at 999 and the
 * total at 99999. `txt_basicValue` is a child of `txt_basicName` and moves with it, and both use
 * the same leading so that their lines pair up. `Dialog` puts the tax line at `height - 160`, here
 * 530, so the content above has to end before that; the second sheet ends at 510.
 */
const saleDialog = (
  <Dialog name="saleTip" title="寄售商品" height={690}>
    <Box name="saleItem" x={36} y={80} />
    <LightText name="goodsName" x={188} y={86} fontSize={32} bold />
    <LightNote name="goodsDesc" x={188} y={138} width={396} wordWrap fontSize={22} />
    <DarkPaper x={30} y={228} width={560} height={116} />
    <Box name="EquipDesc" y={246} visible={false}>
      <LightNote text={'部位\n评分'} x={56} fontSize={24} leading={20} />
      <LightText name="labPart" x={130} bold />
      <GoldText name="labScore" x={130} y={46} />
      <LightNote name="txt_basicName" x={330} fontSize={24} leading={20}>
        <LightText name="txt_basicValue" x={110} width={124} align="right" leading={20} bold color="#8bf0c9" />
      </LightNote>
    </Box>
    <Box name="counter" y={257}>
      <Term name="numTxt" text="数量" y={0} />
      <SmallButton name="btnReduceTen" tone="grape" label="最少" x={122} y={2} width={88} />
      <RoundButton kind="minus" name="btnReduce" x={216} width={58} height={61} />
      {digits({ name: 'inputNum', text: '1', maxLength: 3, x: 280, y: 0, width: 132 })}
      <RoundButton kind="plus" name="btnAdd" x={418} width={58} height={61} />
      <SmallButton name="btnAddTen" tone="grape" label="最多" x={482} y={2} width={88} />
    </Box>
    <DarkPaper x={30} y={356} width={560} height={154} />
    <Term text="总价" y={376} />
    <Diamond x={150} y={383} width={44} />
    {digits({ name: 'inputPrice', prompt: '输入总价', maxLength: 5, x: 216, y: 376, width: 260 })}
    <Term text="单价" y={440} />
    <GoldText
      name="labSinglePrice"
      x={216}
      y={440}
      width={260}
      height={58}
      align="center"
      valign="middle"
      fontSize={26}
    />
    <OtherButton name="btnPsw" label="设置密码" x={60} y={582} />
    <MainButton name="btnSale" label="寄售" x={330} y={582} />
  </Dialog>
);

/**
 * Values end at 560, 30 inside the right edge of their sheet. Lines follow each other at 58, their
 * own height: 242, 300, 358. A diamond of 32 sits 13 lower than its line, (58 - 32) / 2.
 */
const figure = { x: 330, width: 230, height: 58, align: 'right', valign: 'middle', fontSize: 28 } as const;

/**
 * Several names, such as `btnReturn` and `labTaxDiscount1`, occur in both dialogs, so a part has
 * to be looked up inside its own dialog. The tax line follows `height`, but the buttons don't:
 * their 502 is 610 - 108, as 582 is 690 - 108 in the sale dialog, and must be changed along with
 * the height.
 */
const takeDownDialog = (
  <Dialog name="unsaleTip" title="我的商品" height={610}>
    <Box name="unsaleItem" x={36} y={80} />
    <LightText name="labGoodName" x={188} y={86} fontSize={32} bold />
    <LightNote text={'下架后，商品退回背包。\n重新上架后，再寄售24小时。'} x={188} y={138} fontSize={22} />
    <DarkPaper x={30} y={228} width={560} height={202} />
    <Term text="总价" y={242} />
    <Diamond x={116} y={255} />
    <GoldText name="labTotalPrice" y={242} {...figure} />
    <Term text="单价" y={300} />
    <Diamond x={116} y={313} />
    <GoldText name="labUnitPrice" y={300} {...figure} />
    <Term text="剩余时间" y={358} />
    <LightText name="labTime" y={358} {...figure} bold />
    <OtherButton name="btnUnsale" label="下架" x={60} y={502} />
    <MainButton name="btnResale" label="重新上架" x={330} y={502} />
  </Dialog>
);

/**
 * Three booths of 234 fill the width of 702, and 504 shows two rows with their gap of 4; further
 * booths scroll. Below, five cells of 130 with four gaps of 4 make 666. `nothingToSell` lies over
 * the place of `packList` and is meant for when that is empty. The dialogs come last so that their
 * masks cover the page, and since they are placed from this root, giving it an `x` or `y` would
 * shift the masks off the stage.
 */
export const StallPage = (box: BoxProps) => (
  <Box {...box}>
    <List name="saleList" x={9} y={top} width={702} height={504} repeatX={3} spaceY={4} vScrollBarSkin="">
      {slot}
    </List>
    <Caption
      text="可出售的物品"
      x={26}
      y={top + 514}
      height={56}
      valign="middle"
      fontSize={28}
      strokeColor={colour.night}
    />
    {['设备', '外观', '道具'].map((label, index) => (
      <PackTab index={index} label={label} />
    ))}
    <DarkPaper x={14} y={top + 580} width={692} height={276} />
    <List name="packList" x={27} y={top + 587} width={666} height={262} repeatX={5} spaceX={4} vScrollBarSkin="">
      <Box name="render" width={130} height={130} />
    </List>
    <Box name="nothingToSell" x={90} y={top + 638} visible={false}>
      <Image skin="res/Image/Market/market07.png" width={200} height={158} />
      <LightText text="这里没有可以出售的物品" x={230} y={34} fontSize={26} />
      <LightNote text={'只有未绑定的物品才能寄售，\n开启宝箱有机会获得。'} x={230} y={80} fontSize={22} />
    </Box>
    {saleDialog}
    {takeDownDialog}
  </Box>
);
