import { Box, Card, Image, MainButton, Mask, Piece, PillTabs, Rows, Text, View, Window } from '../kit';
import { wine } from '../kit/soulMates';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="形象" close="BtnClose" width={520} y={170} height={940}>
      <PillTabs var="TabViewType" labels="立绘,背景" selectedIndex={0} x={40} width={400} />
      <Rows var="ListAppearance" x={40} y={70} width={400} height={744}>
        <Card kind="card_mist" width={400} height={744}>
          <Box name="PanelIcon" x={24} y={22}>
            <Image var="ImageIcon" width={352} height={626} />
          </Box>
          <Piece var="ImageSelect" kind="tick" x={110} y={670} width={46} height={46} visible={false} />
          <Text var="TextSelected" text="使用中" x={166} y={676} fontSize={30} color={wine} bold visible={false} />
          <MainButton var="Btn" label="使用" x={85} y={658} />
        </Card>
      </Rows>
    </Window>
  </View>
);
