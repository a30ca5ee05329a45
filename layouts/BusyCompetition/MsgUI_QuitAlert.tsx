/*
 * Asks for a second decision before the player leaves the competition. Leaving is the quiet button
 * on the left, staying the main one on the right.
 */
import { centredText, Image, MainButton, Mask, Popup, QuietButton, Text, View } from '../kit';

/**
 * `lab_msg` has no words here and wraps at 532.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="退出商战" close="btn_close" height={500}>
      <Image skin="res/Image/BusyCompetition/exit.png" x={6} y={6} width={520} height={220} />
      <Text var="lab_msg" y={236} width={532} height={96} fontSize={26} wordWrap {...centredText} />
      <QuietButton var="btn_left" label="退出" x={20} y={342} />
      <MainButton var="btn_right" label="继续比赛" x={282} y={342} />
    </Popup>
  </View>
);
