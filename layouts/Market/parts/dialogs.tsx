/** For a new listing of the player's, and for one that is out already. */
import { colour } from '../../../art/palette';
import {
  Box,
  type BoxProps,
  Caption,
  DarkPaper,
  Frame,
  GoldText,
  Image,
  LightNote,
  LightText,
  MainButton,
  Mask,
  OtherButton,
  Piece,
  RoundButton,
  SmallButton,
  TextInput,
  type TextInputProps,
} from '../../kit';
import { Diamond } from './pieces';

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
 * The remaining props are spread last, so a caller may pass a name or replace the left edge of 56.
 * The height of 58 with middle alignment is the height of the plates from digits and of the figure
 * rows, which is why a term and its value line up when both get the same y.
 */
const Term = ({ text, y, ...label }: { text: string; y: number; name?: string; x?: number }) => (
  <LightNote text={text} x={56} y={y} height={58} valign="middle" fontSize={24} {...label} />
);

/**
 * Gives back two siblings, plate first and field second, so that the field is drawn on top. The
 * field is inset by 10 on each side: x 280 and width 132 put the plate at 280 and the text at 290
 * with width 112. Position and width are taken out of the props before the spread, so the spread
 * cannot undo the inset; name, prompt and maxLength pass through, and a passed fontSize or color
 * wins over the default. Leaving out width gives the field a width of -20, so pass one.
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
 * With height 690 the frame starts at (1300 - 690) / 2 = 305, and the tax row lands at 690 - 160 =
 * 530, between the paper that ends at 510 and the buttons at 582. EquipDesc and counter share the
 * upper paper, and the counter is the one showing at first, so showing one means hiding the other.
 * The field lengths cap the typed numbers at 999 for the amount and 99999 for the total price.
 */
export const saleDialog = (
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
 * Shared by the three value rows so that their right edges meet at 330 + 230 = 560. The const
 * assertion keeps the alignment words as literal types, which a plain object would widen to string
 * when it is spread into the props.
 */
const figure = { x: 330, width: 230, height: 58, align: 'right', valign: 'middle', fontSize: 28 } as const;

/**
 * The rows step by 58, the height of a term: 242, 300 and 358, ending at 416 inside paper that
 * ends at 430. Each diamond is 32 high and sits 13 below its row's top, which centres it in the
 * 58. The buttons at 502 are 108 above the bottom edge, as in the sale dialog, but as plain
 * numbers: a change of height moves the tax row, which is counted from the bottom, and leaves the
 * buttons where they are.
 */
export const takeDownDialog = (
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
