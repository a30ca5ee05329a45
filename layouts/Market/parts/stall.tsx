/** The player's stall, and below it what of the bag may be sold. */
import { colour } from '../../../art/palette';
import {
  Box,
  type BoxProps,
  Button,
  Caption,
  DarkPaper,
  Image,
  LightNote,
  LightText,
  List,
  Piece,
  skin,
  Text,
} from '../../kit';
import { saleDialog, takeDownDialog } from './dialogs';
import { Diamond, pageTop, tagInk } from './pieces';

/**
 * Sized to fill the stall's list exactly: three across make 702, and two down with the space of 4
 * make 504. A change here calls for new numbers in the list.
 */
const booth = { width: 234, height: 250 };
/**
 * The lines have no x of their own, so spanning the whole booth is what centres them in it.
 */
const centredLine = { width: booth.width, align: 'center' } as const;

/**
 * One template for a booth in three states: stocked, empty, or shut. The empty tip at y 170 lies
 * across the price tag (163 to 207), so showing it means hiding the tag, the diamond and the
 * price. The shutter comes last in order to cover the texts beneath it.
 */
const slot = (
  <Box {...booth} solid>
    <Image skin="res/Image/Market/booth.png" {...booth} />
    <LightText name="name" y={133} {...centredLine} fontSize={21} bold />
    <Image name="imgbg" skin="Market/priceTag.png" x={48} y={163} width={134} height={44} />
    <Diamond name="imgdiamond" x={68} y={170} width={28} />
    <Text name="price" x={96} y={163} width={82} height={42} align="center" valign="middle" bold color={tagInk} />
    <LightText name="labTime" y={210} {...centredLine} fontSize={22} bold />
    <LightNote name="labTip" text={'空摊位\n从下方挑选商品'} y={170} {...centredLine} visible={false} />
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
 * The tabs step by 160, which leaves 8 between them; the last one ends at 546 + 152 = 698, short
 * of the paper's right edge at 706.
 */
const packTab = { width: 152, height: 58 };

/**
 * Index counts from 0 and goes into both the name and the place: index 2 is PackTab2 at x 546.
 */
const PackTab = ({ index, label }: { index: number; label: string }) => {
  // Both texts take the same settings, so the label does not shift when the tab is picked.
  const name = { text: label, ...packTab, align: 'center', valign: 'middle', fontSize: 26, bold: true } as const;
  // The picked look is a child of the same size drawn over the plain one, so switching a tab only
  // takes changing btnBg.
  return (
    <Button name={`PackTab${index}`} {...skin('segment_off')} x={226 + 160 * index} y={pageTop + 514} {...packTab}>
      <Text {...name} color="#7b5cb8" />
      <Piece kind="segment_on" name="btnBg" {...packTab} visible={false}>
        <LightText {...name} />
      </Piece>
    </Button>
  );
};

/**
 * Unlike the listings page, this box is not shifted down; pageTop is added to each part instead,
 * because the two dialogs inside are full-screen and have to start at the top of the screen. They
 * come last so that their masks cover the page. The bag's list fits five cells: 5 * 130 + 4 * 4 =
 * 666. The notes nowhere and elsewhere share one spot and neither starts hidden, so one must be
 * hidden before nothingToSell is shown.
 */
export const StallPage = (box: BoxProps) => (
  <Box {...box}>
    <List name="saleList" x={9} y={pageTop} width={702} height={504} repeatX={3} spaceY={4} vScrollBarSkin="">
      {slot}
    </List>
    <Caption
      text="可出售的物品"
      x={26}
      y={pageTop + 514}
      height={56}
      valign="middle"
      fontSize={28}
      strokeColor={colour.night}
    />
    {['设备', '外观', '道具'].map((label, index) => (
      <PackTab index={index} label={label} />
    ))}
    <DarkPaper x={14} y={pageTop + 580} width={692} height={276} />
    <List name="packList" x={27} y={pageTop + 587} width={666} height={262} repeatX={5} spaceX={4} vScrollBarSkin="">
      <Box width={130} height={130} />
    </List>
    <Box name="nothingToSell" x={90} y={pageTop + 638} visible={false}>
      <Image skin="res/Image/Market/market07.png" width={200} height={158} />
      <LightText text="这里没有可以出售的物品" x={230} y={34} fontSize={26} />
      <LightNote
        name="nowhere"
        text={'只有未绑定的物品才能寄售，\n开启设备补给箱有机会获得。'}
        x={230}
        y={80}
        fontSize={22}
      />
      <LightNote name="elsewhere" text={'别的分类里还有，\n点上面的按钮看看。'} x={230} y={80} fontSize={22} />
    </Box>
    {saleDialog}
    {takeDownDialog}
  </Box>
);
