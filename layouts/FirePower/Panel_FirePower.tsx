import {
  Box,
  DarkPaper,
  DarkRow,
  Frame,
  GainButton,
  Image,
  LightNote,
  LightText,
  Mask,
  Piece,
  PillTabs,
  RichText,
  RoundButton,
  Rows,
  Skeleton,
  SmallButton,
  View,
} from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask alpha={0.72} />
    <Frame x={20} y={430} width={680} height={750}>
      <Piece kind="popup_dark" width={680} height={750} />
      <Skeleton url="res/DragonBones/FirePower/blaze.sk" x={340} y={10} />
      <Image skin="res/Image/FirePower/hlqk_01.png" x={-10} y={-340} width={700} height={440} />
      <RoundButton var="BtnClose" x={620} y={-300} />
      <PillTabs var="navTab" labels="活动规则,火热直播间" x={100} y={104} width={480} />
      <DarkPaper x={26} y={174} width={628} height={406}>
        <LightText var="infoLabel" x={28} y={46} width={576} fontSize={26} leading={34} wordWrap />
        <Rows var="roleList" x={12} y={12} width={604} height={382} spaceY={8} visible={false}>
          <DarkRow width={604} height={96}>
            <Image skin="FirePower/flame.png" x={16} y={14} width={56} height={68} />
            <RichText var="roleInfo" x={88} width={360} height={96} valign="middle" leading={6} wordWrap />
            <SmallButton var="gotoBtn" label="前往" x={458} y={20} />
          </DarkRow>
        </Rows>
        <Box var="empty" y={100} visible={false}>
          <Image skin="FirePower/flame.png" x={258} width={112} height={136} alpha={0.35} />
          <LightNote text="现在还没有主播点燃直播间" y={160} width={628} align="center" fontSize={24} />
        </Box>
      </DarkPaper>
      <GainButton var="firePowerBtn" label="火力全开" x={170} y={616} width={340} height={92} />
      <Skeleton var="startBtnSK" url="res/DragonBones/FirePower/sparks.sk" x={340} y={660} blendMode="lighter" />
    </Frame>
  </View>
);
