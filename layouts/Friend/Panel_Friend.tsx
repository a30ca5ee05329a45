import {
  Box,
  GoldText,
  Image,
  LightNote,
  LightText,
  living,
  MainButton,
  OtherButton,
  Page,
  PillTabs,
  RedDot,
  Rows,
  Skeleton,
  SmallButton,
  swing,
} from '../kit';
import { Nobody, PersonRow } from './parts/rows';

const list = { x: 40, y: 536, width: 640, height: 612, spaceY: 6 };
const action = { y: 1174, width: 270, height: 80 };

const Action = ({ name, picture, label, x }: { name: string; picture: string; label: string; x: number }) => (
  <Box name={name} x={x} y={12} width={76} height={98} solid>
    <Image skin={picture} x={4} width={68} height={70} />
    <LightText text={label} y={72} width={76} align="center" fontSize={20} />
  </Box>
);

export default (
  <Page
    title="好友"
    back="btnClose"
    hud="none"
    backdrop="res/Image/Friend/terrace.jpg"
    animations={[living('living', swing(1, 'y', 150, 132, 4), swing(1, 'alpha', 0.6, 1, 6))]}
  >
    <Skeleton url="res/DragonBones/Friend/she.sk" x={176} y={738} />
    <Skeleton url="res/DragonBones/Friend/he.sk" x={544} y={738} scaleX={-1} />
    <Image skin="Friend/cheers.png" compId={1} x={300} y={150} width={120} height={90} />
    <Image skin="res/Image/Friend/bar.png" y={340} width={720} height={190} />
    <Image skin="res/Image/Friend/lounge.png" y={530} width={720} height={750} />
    <PillTabs var="tabBar" labels="好友,黑名单" x={40} y={464} width={380} height={58} labelSize={26} />

    <Box var="friendView">
      <LightNote text="好友数量" x={486} y={464} height={58} valign="middle" fontSize={22} />
      <GoldText
        var="textFriendNum"
        x={580}
        y={464}
        width={96}
        height={58}
        align="right"
        valign="middle"
        fontSize={28}
      />
      <Rows var="friendList" {...list}>
        <PersonRow headY={3}>
          <Image skin="Friend/stateTag.png" x={8} y={89} width={112} height={28} mouseEnabled={false} />
          <LightText
            name="textOnlineState"
            x={8}
            y={89}
            width={112}
            height={28}
            align="center"
            valign="middle"
            fontSize={20}
          />
          <Action name="btnRoleInfo" picture="Friend/profile.png" label="资料" x={392} />
          <Action name="btnWebCast" picture="Friend/visit.png" label="串门" x={472} />
          <Action name="btnTalk" picture="Friend/talk.png" label="私聊" x={552} />
          <RedDot name="imgRedPoint" x={602} y={6} />
        </PersonRow>
      </Rows>
      <Nobody var="noFriends" picture="Friend/twoCups.png" text="给你留了一杯，去认识个新朋友吧" x={40} y={680} />
      <OtherButton var="applyBtn" label="好友申请" dot="newApplyRedPoint" x={64} {...action} />
      <MainButton var="addBtn" label="添加好友" x={386} {...action} />
    </Box>

    <Box var="blackView" visible={false}>
      <LightNote
        text="不再接收他们的消息"
        x={440}
        y={464}
        width={236}
        height={58}
        align="right"
        valign="middle"
        fontSize={22}
      />
      <Rows var="banList" {...list}>
        <PersonRow>
          <SmallButton name="cancelBtn" tone="sky" label="移出" x={484} y={30} height={60} />
        </PersonRow>
      </Rows>
      <Nobody var="nobodyBlocked" picture="Friend/fairWeather.png" text="黑名单是空的，今天天气真好" x={40} y={680} />
      <OtherButton var="allBtn" label="全部移出" x={225} {...action} />
    </Box>
  </Page>
);
