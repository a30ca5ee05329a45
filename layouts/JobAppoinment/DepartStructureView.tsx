import { postPlaces, postSize } from '../../art/pictures/JobAppointment/chart';
import {
  Bar,
  Box,
  Caption,
  DarkCard,
  DepartStructureRoleItem,
  GoldText,
  Image,
  LightNote,
  MainButton,
  OtherButton,
  Page,
  Piece,
  RedDot,
  Skeleton,
  SmallButton,
} from '../kit';
import { CardName, Cutout, Fact } from '../kit/staff';

const button = { y: 1186, width: 170, height: 72, labelSize: 28 };

export default (
  <Page titleVar="TxtTitle" back="BtnReturn" help="tipsBtn" backdrop="res/Image/JobAppoinment/boardroom.jpg">
    <Image var="typeImg" x={36} y={122} width={176} height={64} />
    <Caption
      var="levelTxt"
      x={36}
      y={190}
      width={176}
      align="center"
      fontSize={48}
      color="#ffe184"
      stroke={7}
      strokeColor="#35188f"
    />
    {Object.entries(postPlaces).map(([id, [x, y]]) => (
      <Box name={`Post${id}`} x={x - postSize.width / 2} y={y} {...postSize}>
        <DepartStructureRoleItem x={postSize.width / 2} y={postSize.height / 2} anchorX={0.5} anchorY={0.5} />
      </Box>
    ))}

    <DarkCard x={14} y={874} width={692} height={294}>
      <Image skin="JobAppoint/alcove.png" x={16} y={16} />
      <Image var="nobody" skin="JobAppoint/company_no.png" x={31} y={104} width={160} height={160} />
      <Cutout x={18} y={8} width={186} height={267}>
        <Skeleton var="holder" x={93} y={500} scaleX={1.85} scaleY={1.85} />
      </Cutout>
      <CardName var="txtCardName" x={226} y={22} width={160} fontSize={30} />
      <GoldText var="cardLevelTxt" x={392} y={22} width={90} height={36} valign="middle" />
      <Image var="imgAttr" skin="JobAppoint/popularity.png" x={520} y={20} width={36} height={36} />
      <GoldText var="txtPower" x={560} y={22} width={116} height={36} valign="middle" fontSize={28} />
      <Piece kind="line" x={222} y={66} width={454} />
      <Fact label="激活羁绊" valueVar="txtActiveFetterNum" x={226} y={92} />
      <SmallButton var="btnFetterDetail" tone="sky" label="羁绊" x={540} y={80} />
      <Fact label="管理等级" valueVar="textTrainLevel" x={226} y={146} />
      <Bar var="trainProgress" tone="mint" back="money" x={224} y={182} width={296} height={26} />
      <SmallButton var="btnTrain" tone="sky" label="培训" x={540} y={154} />
      <Fact label="属性加成：" labelVar="textAddUpName" valueVar="txtAddUp" x={226} y={234} width={200} />
      <Fact var="nextLevelBox" label="下一级：" valueVar="txtNextLevelAddUp" x={456} y={234} width={200} />
      <LightNote var="hint" text="点选一张工牌，在这里查看任职的朋友" x={226} y={234} fontSize={22} />
    </DarkCard>
    <OtherButton var="btnAutoAppoint" label="一键任职" x={275} {...button} />
    <RedDot var="imgRedPoint" x={419} y={1182} />
    <MainButton var="btnAppoint" label="替换" x={415} {...button} visible={false} />
  </Page>
);
