import { Box, DarkCard, Image, LightNote, LightText, MainButton, Piece, RedDot, Rows } from '../../kit';

export const ActivitiesPage = () => (
  <Box var="festivalView" width={720} height={1184} visible={false}>
    <Image skin="res/Image/Guild/yard.jpg" width={720} height={1184} />
    <Rows var="festivalList" x={30} y={214} width={660} height={950} spaceY={28}>
      <DarkCard width={660} height={438}>
        <Box name="Icon" x={8} y={8}>
          <Image var="IconImg" width={644} height={270} />
        </Box>
        <LightText var="txt_name" x={30} y={294} fontSize={38} bold />
        <LightNote var="txt_desc" x={30} y={344} width={380} fontSize={24} />
        <Piece kind="pill_night" x={24} y={382} width={300} height={40} />
        <LightText
          var="txt_time"
          x={24}
          y={382}
          width={300}
          height={40}
          align="center"
          valign="middle"
          fontSize={22}
          color="#ffe184"
        />
        <MainButton var="btn_enter" label="进入" x={436} y={318} width={196} height={80} />
        <RedDot var="imgRedPoint" x={608} y={312} />
      </DarkCard>
    </Rows>
  </Box>
);
