/*
 * Shows a window with a scrolling list of features and the reward that goes with them. The list
 * has one 640 × 124 template row, and its parts carry names instead of vars because they recur in
 * every row.
 */
import { colour } from '../../art/palette';
import { Box, Caption, Image, Label, Mask, Rows, View, Window } from '../kit';

/**
 * With spaceY a row takes 124 + 8 = 132, so the height of 696 shows five whole rows and 36 of a
 * sixth. getImg and redImg cover the same spot and both start visible, so the code that fills a
 * row has to choose between them.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="功能预告" close="closeBtn" y={130} height={1020}>
      <Image skin="res/Image/OpenFunction/presents.png" width={640} height={190} />
      <Rows var="itemList" y={202} width={640} height={696} spaceY={8}>
        <Box width={640} height={124} solid>
          <Image name="bgImg" skin="FunctionOpen/xgn_1.png" width={640} height={124} />
          <Image name="iconImg" x={20} y={12} width={100} height={100} />
          <Caption name="nameTxt" x={144} y={20} width={220} fontSize={32} stroke={5} />
          <Label name="lvTxt" x={146} y={70} width={220} fontSize={26} bold color="#ffffff" />
          <Image name="itemBgImg" skin="Common/frame_0.png" x={522} y={14} width={96} height={96} />
          <Image name="itemImg" x={534} y={24} width={72} height={72} />
          <Caption
            name="numTxt"
            x={526}
            y={80}
            width={84}
            align="right"
            fontSize={21}
            strokeColor={colour.ink}
            mouseEnabled={false}
          />
          <Image name="getImg" skin="FunctionOpen/claimed.png" x={372} y={22} width={140} height={80} />
          <Image name="redImg" skin="FunctionOpen/claim.png" x={372} y={26} width={140} height={70} />
        </Box>
      </Rows>
    </Window>
  </View>
);
