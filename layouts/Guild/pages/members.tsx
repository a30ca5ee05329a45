import { colour } from '../../../art/palette';
import {
  Box,
  Caption,
  DarkCard,
  DarkRow,
  GoldText,
  Image,
  LightNote,
  LightText,
  MainButton,
  Piece,
  QuietButton,
  RoundButton,
  Rows,
  SmallButton,
} from '../../kit';

const row = { width: 656, height: 100 };

export const MembersPage = () => (
  <Box var="memberView" visible={false} width={720} mouseThrough>
    <DarkCard name="memberBg" x={16} y={420} width={688} height={658}>
      <LightText var="memberCount" x={28} y={22} fontSize={28} bold />
      <RoundButton kind="help" var="ImgIntro" x={612} y={8} width={56} height={60} />
      <Rows var="memberList" x={16} y={74} width={row.width} height={568} spaceY={6}>
        <Box {...row}>
          <DarkRow var="bgImg1" {...row} />
          <Piece kind="card_dusk_on" var="bgImg" {...row} mouseEnabled={false} />
          <Box mouseEnabled={false}>
            <Box var="headBox" x={18} y={14} />
            <LightText var="labName" x={104} y={15} fontSize={26} bold />
            <LightNote var="labLev" x={280} y={20} />
            <GoldText var="labPower" x={104} y={56} fontSize={22} />
            <Image var="jobPlate" skin="Guild/job_grape.png" x={376} y={13} width={120} height={38} />
            <Caption
              var="labJob"
              x={376}
              y={13}
              width={120}
              height={38}
              align="center"
              valign="middle"
              fontSize={22}
              stroke={3}
              strokeColor={colour.ink}
            />
            <LightNote var="labState" x={366} y={58} width={140} align="center" />
          </Box>
          <SmallButton var="btnMrg" tone="sky" label="管理" x={526} y={22} width={112} />
        </Box>
      </Rows>
    </DarkCard>
    <Box var="memberButtons" x={86} y={1092}>
      <QuietButton var="btnExit" label="退出公会" width={254} height={76} />
      <MainButton var="btnList" label="申请列表" x={294} width={254} height={76} dot="requestRedIcon" />
    </Box>
  </Box>
);
