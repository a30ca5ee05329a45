import { colour } from '../../art/palette';
import {
  AwardRow,
  Box,
  Caption,
  Card,
  centredText,
  DarkPaper,
  Empty,
  Image,
  LightNote,
  MainButton,
  Mask,
  Note,
  Piece,
  RoundButton,
  Rows,
  ScrollTabs,
  Text,
  View,
  Window,
} from '../kit';
import { MemberSeat } from '../kit/team';

const list = { y: 68, width: 640, height: 908, spaceY: 10 };
const poster = { x: 6, y: 6, width: 628 };

const Name = ({ width, y = 26, align }: { width: number; y?: number; align?: 'center' }) => (
  <Box x={28} y={y}>
    <Caption var="liveName" width={width} align={align} fontSize={44} stroke={8} strokeColor="#4a1a7a" />
    <Caption
      var="liveDesc"
      y={66}
      width={width}
      align={align}
      fontSize={21}
      leading={8}
      wordWrap
      strokeColor={colour.night}
    />
  </Box>
);

/** The foot of an entry. */
const Terms = ({ y }: { y: number }) => (
  <Box y={y}>
    <AwardRow var="awardList" x={14} y={10} width={330} cellSize={78} space={5} />
    <Note text="剩余次数" x={346} y={16} width={88} align="center" />
    <Text var="liveNum" x={346} y={46} width={88} align="center" fontSize={30} bold color={colour.grape} />
    <RoundButton var="addLiveNum" kind="plus" x={432} y={24} width={52} height={55} />
    <MainButton var="btnGet" label="前往" x={492} y={16} width={136} height={70} />
    <Box var="lockBox" x={492} y={8}>
      <Piece kind="lock" x={46} width={44} height={44} />
      <Text var="openTxt" y={52} width={136} align="center" fontSize={22} bold color="#d42f78" />
    </Box>
  </Box>
);

const Seat = ({ number, x }: { number: number; x: number }) => (
  <MemberSeat var={`teamBox${number}`} x={x} y={66} width={140} />
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="直播活动" close="btnClose" y={96} height={1096}>
      <ScrollTabs var="tabExNode" x={10} />
      <Rows var="liveList" {...list}>
        <Card kind="card_mist" width={640} height={296}>
          {['fs', 'hc', 'ss'].map((show, i) => (
            <Image var={`liveBg${i + 1}`} skin={`res/Image/WebCast/Live_hd_${show}.png`} {...poster} height={184} />
          ))}
          <Name width={276} />
          <Terms y={190} />
        </Card>
      </Rows>
      <Rows var="liveList1" {...list} visible={false}>
        <Card kind="card_mist" width={640} height={904}>
          <Image var="liveBg" {...poster} height={790} />
          <Name width={584} y={36} align="center" />
          <DarkPaper var="teamBox" x={22} y={530} width={596} height={252}>
            <Caption
              var="teamNameTxt"
              text="还没有队伍"
              y={10}
              width={596}
              height={44}
              fontSize={28}
              {...centredText}
            />
            <Seat number={1} x={96} />
            <Image skin="WebCastActivity/heart.png" x={266} y={104} width={64} height={64} />
            <Seat number={2} x={360} />
            <LightNote text="组队参与可获得更多的奖励" y={218} width={596} align="center" />
          </DarkPaper>
          <Terms y={798} />
        </Card>
      </Rows>
      <Empty var="noOpen" text="暂时没有活动" x={140} y={340} />
    </Window>
  </View>
);
