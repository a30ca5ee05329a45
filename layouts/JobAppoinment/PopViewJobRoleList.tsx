import { Box, Caption, DarkCard, Empty, GoldText, Image, Mask, Piece, Rows, SmallButton, View, Window } from '../kit';
import { CardName, Face, Fact, PostTag } from '../kit/staff';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="选择任职朋友" close="BtnClose" y={190} height={900}>
      <Box width={640} height={156}>
        <Image var="Bg1" skin="res/Image/Background/bg50.jpg" y={-52} width={640} height={1138} />
        <Piece kind="glow" x={34} y={-10} width={180} height={180} />
        <Image skin="JobAppoint/company_no.png" x={58} y={14} width={136} height={136} />
        <Piece kind="card" width={640} height={156} renderType="mask" />
      </Box>
      <Image skin="JobAppoint/title.png" x={220} y={26} width={300} height={60} />
      <Caption var="postName" x={220} y={26} width={300} height={60} align="center" valign="middle" fontSize={34} />
      <Piece kind="pill_night" x={240} y={98} width={260} height={40} />
      <GoldText var="postDemand" x={240} y={98} width={260} height={40} align="center" valign="middle" fontSize={22} />
      <Rows var="ListCardRoles" y={168} width={640} height={608} spaceY={10}>
        <DarkCard width={640} height={156}>
          <Face frame="ImgIconBg" head="ImgIcon" x={18} y={16} width={124} />
          <CardName var="TxtNameLevel" x={160} y={20} width={190} />
          <PostTag x={352} y={22} />
          <Fact label="管理等级" valueVar="TxtAdminLv" x={160} y={68} />
          <Fact label="属性加成" labelVar="textAddUpName" valueVar="txtAddUp" x={160} y={104} />
          <SmallButton var="btnAppoint" label="任职" x={474} y={64} width={146} height={64} />
        </DarkCard>
      </Rows>
      <Empty var="empty" text="还没有擅长这个部门的朋友" x={140} y={300} />
    </Window>
  </View>
);
