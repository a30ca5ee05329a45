import { Caption, DarkCard, Empty, GoldText, Image, Mask, Piece, Rows, SmallButton, View, Window } from '../kit';
import { CardName, Cutout, Face, Fact, PostTag } from '../kit/staff';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="选择任职朋友" close="BtnClose" y={190} height={900}>
      <Cutout y={6} width={640} height={120}>
        <Image var="Bg1" skin="res/Image/Background/bg50.jpg" y={-260} width={640} height={1138} />
        <Piece kind="mask" width={640} height={120} alpha={0.8} />
        <Image skin="JobAppoint/company_no.png" x={64} y={2} width={112} height={112} />
        <Caption var="postName" x={100} y={18} width={440} align="center" fontSize={36} />
        <GoldText var="postDemand" x={100} y={70} width={440} align="center" fontSize={22} />
      </Cutout>
      <Rows var="ListCardRoles" y={138} width={640} height={638} spaceY={10}>
        <DarkCard renderType="render" width={640} height={156}>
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
