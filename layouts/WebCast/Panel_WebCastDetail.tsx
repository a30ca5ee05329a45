import {
  Avatar,
  Bar,
  Box,
  Caption,
  DarkRow,
  Garland,
  GoldText,
  Image,
  LightNote,
  LightText,
  Piece,
  PillTabs,
  RoundButton,
  Rows,
  Sheet,
  WorthCell,
} from '../kit';

export default (
  <Sheet top={400}>
    <Garland />
    <Image skin="res/Image/LiveGift/onAir.png" x={190} y={-150} width={340} height={170} />
    <RoundButton var="closeBtn" x={644} y={-84} />

    <Piece kind="glow" x={-14} y={6} width={220} height={220} alpha={0.5} />
    <Avatar pictureVar="imgHead" x={26} y={46} width={140} />
    <Caption var="vipLabel" x={110} y={156} width={64} align="right" italic color="#fff3a6" strokeColor="#a35a00" />
    <LightText var="roleName" x={190} y={50} fontSize={34} bold />
    <LightNote text="直播等级" x={190} y={112} fontSize={24} />
    <Caption var="myLv" x={294} y={98} fontSize={40} color="#ffe184" />
    <GoldText var="curExpTxt" y={114} />
    <LightNote var="maxExpTxt" y={114} fontSize={24} />
    <Bar var="expBar" tone="gold" back="money" x={188} y={152} width={510} />

    <PillTabs var="navTab" labels="礼物,技能" x={130} y={216} width={460} />
    <Box var="giftInfo" y={292}>
      <LightNote text="收取礼物获得贡献度，用来提升直播等级" width={720} align="center" fontSize={24} />
      <Piece kind="divider" x={60} y={40} width={600} height={16} alpha={0.5} />
    </Box>
    <Rows var="giftList" x={16} y={366} width={688} height={500} repeatX={4} spaceX={8} spaceY={24}>
      <WorthCell />
    </Rows>
    <Rows var="skillList" x={20} y={290} width={680} height={576} spaceY={8} visible={false}>
      <DarkRow width={680} height={138}>
        <Image skin="LiveGift/niche.png" x={14} y={14} width={110} height={110} />
        <Image var="skillIcon" x={27} y={27} width={84} height={84} />
        <GoldText var="skillName" x={142} y={18} fontSize={26} />
        <LightText var="skillStatus" x={380} y={22} width={280} align="right" fontSize={22} />
        <LightNote var="skillContent" x={142} y={62} width={518} fontSize={22} wordWrap />
      </DarkRow>
    </Rows>
  </Sheet>
);
