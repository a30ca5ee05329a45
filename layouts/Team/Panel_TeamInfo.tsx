import { Box, Caption, centredText, GoldText, Image, LightNote, Mask, Piece, Popup, SmallButton, View } from '../kit';
import { gold } from '../kit/shows';
import { MemberSeat } from '../kit/team';

const line = { x: -40, width: 240, align: 'center' } as const;
const action = { y: 330, height: 64 };

/** For `PanelTeamBox`. */
const Slot = ({ number, x }: { number: number; x: number }) => (
  <MemberSeat var={`box${number}`} x={x} y={116} width={160}>
    <Caption name="nameTxt" y={200} {...line} fontSize={28} strokeColor="#2a1a4f" />
    <LightNote name="lvTxt" y={240} {...line} fontSize={22} />
    <Box name="renqiImg" x={-10} y={272}>
      <Piece kind="pill_night" width={180} height={42} />
      <Image skin="Team/flame.png" x={12} y={4} width={32} height={32} />
    </Box>
    <GoldText name="renqiTxt" x={32} y={272} width={128} height={42} {...centredText} />
    <LightNote
      name="noPeopleImg"
      text={'虚位以待\n组队参赛，热度合并'}
      y={216}
      {...line}
      fontSize={24}
      leading={14}
      visible={false}
    />
    <SmallButton name="inviteBtn" label="邀请" x={-10} width={180} {...action} visible={false} />
    <SmallButton name="leaveBtn" label="退出队伍" tone="lilac" x={-10} width={180} {...action} visible={false} />
    <SmallButton name="btnWebCast" label="直播间" tone="sky" x={-50} width={128} {...action} visible={false} />
    <SmallButton name="btnTalk" tone="sky" label="私聊" x={84} width={128} {...action} visible={false} />
  </MemberSeat>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="我的队伍" close="btnClose" dark width={620} height={700}>
      <Image skin="res/Image/Team/backstage.png" y={6} width={572} height={404} />
      <Caption
        var="labTeamName"
        text="我的队伍"
        y={22}
        width={572}
        height={60}
        fontSize={40}
        stroke={6}
        {...centredText}
        {...gold}
      />
      <Slot number={1} x={66} />
      <Slot number={2} x={346} />
      <Piece kind="card_dusk" y={536} width={572} height={76} />
      <LightNote text="队伍总人气" x={130} y={536} height={76} valign="middle" fontSize={26} />
      <Image skin="Team/flame.png" x={274} y={552} width={42} height={42} />
      <GoldText var="labTeamCount" x={322} y={536} height={76} valign="middle" fontSize={36} />
    </Popup>
  </View>
);
