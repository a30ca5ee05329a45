import {
  Box,
  Button,
  Caption,
  GoldText,
  Image,
  LightNote,
  List,
  living,
  Money,
  OtherButton,
  Page,
  Price,
  rim,
  Skeleton,
  skin,
  swing,
} from '../kit';

const dust = 'res/Image/goods/icon_5.png';
const niche = { width: 220, height: 246 };
const onButton = { width: 156, height: 52, align: 'center', valign: 'middle' } as const;

export default (
  <Page
    title="粉尘商店"
    titleVar="title"
    back="btnReturn"
    backdrop="res/Image/Dust/apothecary.jpg"
    animations={[living('living', swing(1, 'y', 134, 118, 3), swing(1, 'alpha', 0.5, 1, 5))]}
  >
    <Skeleton url="res/DragonBones/Dust/keeper.sk" x={574} y={672} />
    <Image skin="res/Image/Dust/counter.png" y={200} width={720} height={1080} />
    <Image compId={1} skin="Dust/stardust.png" x={250} y={126} width={220} height={150} />
    <Money money="dust" textVar="textDust" x={262} y={362} width={196} />
    <List var="itemList" x={22} y={416} width={676} height={750} repeatX={3} spaceX={8} spaceY={4} vScrollBarSkin="">
      <Box {...niche}>
        <Image skin="Dust/bellJar.png" {...niche} />
        <Box name="ItemNode" x={45} y={18} />
        <Button name="BtnBuy" {...skin('btn_gold')} x={32} y={184} width={156} height={56} />
        <Box name="PriceGo" x={32} y={184} mouseEnabled={false}>
          <Image skin={dust} x={22} y={8} width={36} height={36} />
          <Caption name="TextPrice" {...onButton} x={52} width={84} fontSize={26} strokeColor={rim('gold')} />
        </Box>
        <Caption name="TextTip" text="已售罄" {...onButton} x={32} y={184} strokeColor={rim('grey')} />
      </Box>
    </List>
    <Box var="leftTimesGo" x={44} y={1212} visible={false}>
      <LightNote text="免费刷新次数" fontSize={24} />
      <GoldText var="textLeftTimes" text="9+" x={160} y={-4} fontSize={30} />
    </Box>
    <Box var="freshTimeGo" x={44} y={1192} visible={false}>
      <LightNote text="距下次免费刷新" />
      <GoldText var="textRefreshTime" y={30} fontSize={28} />
    </Box>
    <Price
      var="updateGold"
      money="boundDiamond"
      textVar="textFreshGold"
      x={338}
      y={1206}
      width={100}
      fontSize={28}
      color="#ffffff"
      visible={false}
    />
    <OtherButton var="btnRefresh" label="刷新" x={446} y={1186} width={244} height={78} />
  </Page>
);
