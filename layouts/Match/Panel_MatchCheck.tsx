/*
 * Lays out the popup in which two team members confirm that they are ready, each with a seat, a
 * name and a status line.
 */
import { Caption, centredText, Image, LightText, MainButton, Mask, Popup, View } from '../kit';
import { gold } from '../kit/shows';
import { TeamSeat } from '../kit/team';

/**
 * Both texts are 240 wide on a seat of 160, and the x of -40 centres them on it.
 */
const Seat = ({ number, x }: { number: number; x: number }) => (
  <TeamSeat var={`teamBox${number}`} x={x} y={116} width={160}>
    <Caption name="nameTxt" x={-40} y={200} width={240} align="center" fontSize={28} strokeColor="#2a1a4f" />
    <LightText name="confirmTxt" x={-40} y={244} width={240} align="center" bold />
  </TeamSeat>
);

/**
 * The seats are 280 apart, so their 240 wide names keep a gap of 40. The button has no label here
 * and gets it from code.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="组队确认" close="closeBtn" dark width={620} height={610}>
      <Image skin="res/Image/Team/backstage.png" y={6} width={572} height={404} />
      <Caption var="matchName" y={22} width={572} height={60} fontSize={44} stroke={6} {...centredText} {...gold} />
      <Seat number={1} x={66} />
      <Seat number={2} x={346} />
      <MainButton var="confirmBtn" x={146} y={436} width={280} height={80} />
    </Popup>
  </View>
);
