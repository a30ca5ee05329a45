import {
  Box,
  Bubble,
  Caption,
  DiscountTag,
  GainButton,
  GoldText,
  Image,
  LightNote,
  List,
  living,
  Mask,
  Note,
  Page,
  PillTabs,
  PriceButton,
  rim,
  Skeleton,
  swing,
  Text,
} from '../kit';

const shelves = { x: 20, y: 486, width: 680, height: 794, repeatX: 2, spaceX: 12, spaceY: 6, vScrollBarSkin: '' };
const niche = { width: 334, height: 240 };
const velvet = { width: 334, height: 258 };

const entry = (
  <Box {...niche}>
    <Image skin="Shop/niche.png" {...niche} />
    <Text name="labName" x={22} y={14} width={220} fontSize={26} bold />
    <Box name="box1" x={12} y={46} width={130} height={130} />
    <Note name="labDesc" x={148} y={54} width={176} wordWrap leading={5} color="#74579e" />
    <DiscountTag x={236} y={10} />
    <Text name="t3" x={14} y={184} width={154} fontSize={20} color="#c22a6e" bold />
    <PriceButton x={168} y={160} />
  </Box>
);

const pack = (
  <Box {...velvet}>
    <Image skin="Shop/velvetNiche.png" {...velvet} />
    <Image name="img" x={4} y={86} width={200} height={150} />
    <Image name="imgIcon" x={18} y={14} width={34} height={34} />
    <Caption name="labName" x={56} y={12} fontSize={28} strokeColor="#35188f" />
    <GoldText name="labDesc" x={20} y={54} fontSize={22} />
    <GainButton name="btnPay" x={200} y={170} width={124} height={60}>
      <Caption
        name="btnLab"
        width={124}
        height={56}
        align="center"
        valign="middle"
        fontSize={28}
        strokeColor={rim('gold')}
      />
    </GainButton>
  </Box>
);

export default (
  <Page
    title="商城"
    back="btn_return"
    backdrop="res/Image/Background/shop_bg.png"
    animations={[living('living', swing(1, 'rotation', -3, 3, 3))]}
  >
    <Skeleton url="res/DragonBones/Shop/assistant.sk" x={590} y={706} />
    <Image compId={1} skin="Shop/sign.png" x={330} y={120} width={250} height={116} anchorX={0.5} />
    <Image skin="res/Image/Shop/awning.png" y={76} width={720} height={84} />
    <Image skin="res/Image/Shop/display.png" y={240} width={720} height={1040} />
    <Bubble textVar="greeting" side="bubble_right" x={226} y={250} width={266} height={106} />
    <PillTabs var="tabBar" labels="充值,绑钻商店,钻石商店,设备商店" x={20} y={412} width={680} height={58} />
    <List var="itemList" {...shelves}>
      {entry}
    </List>
    <Box var="shopBox">
      <List var="shopList" {...shelves}>
        {pack}
      </List>
    </Box>
    <LightNote var="listtip" text="暂无信息" y={820} width={720} align="center" fontSize={28} visible={false} />
    <Mask var="coverMask" zOrder={1} visible={false} />
  </Page>
);
