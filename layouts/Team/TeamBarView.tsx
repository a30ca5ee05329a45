import { Box, Button, GoldText, Image, LightNote, LightText, View } from '../kit';
import { MemberSeat } from '../kit/team';

const Seat = ({ number, x }: { number: number; x: number }) => (
  <MemberSeat var={`box${number}`} x={x} y={6} width={56}>
    <LightText name="nameTxt" x={60} y={6} width={76} fontSize={18} bold />
    <GoldText name="lvTxt" x={60} y={31} fontSize={18} />
    <LightNote name="vacancy" text="组队" x={62} height={56} valign="middle" fontSize={22} bold />
  </MemberSeat>
);

export default (
  <View width={720} height={1280} mouseThrough>
    <Box var="teamBox" x={384} y={1000} width={286} height={68} solid>
      <Image skin="Team/bar.png" />
      <Seat number={1} x={8} />
      <Seat number={2} x={146} />
    </Box>
    <Button var="titleImg" skin="Team/fold.png" x={670} y={1000} width={46} height={68} />
  </View>
);
