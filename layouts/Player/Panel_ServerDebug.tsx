/*
 * Lays out a debugging window for sending protocol messages. A search field stands above a list of
 * protocols, a heading shows the chosen one, and a second list pairs a key with an editable value
 * for its parameters before the send button.
 */
import { Box, Input, List, ListRow, MainButton, Mask, Piece, Section, Text, View, Window } from '../kit';

/**
 * The protocol list is 396 high and a row takes 60 plus a gap of 6, so six rows fit whole (390).
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="协议调试" close="btnReturn" y={60} height={1160}>
      <Input var="tSearch" width={640} height={64} prompt="搜索协议" />
      <Piece kind="panel" y={78} width={640} height={420} />
      <List var="list" x={12} y={90} width={616} height={396} repeatX={1} spaceY={6} vScrollBarSkin="">
        <ListRow width={616} height={60} solid>
          <Text var="txt" x={20} width={580} height={58} valign="middle" fontSize={22} />
        </ListRow>
      </List>
      <Section textVar="txtName" text="选择一个协议" y={514} width={640} />
      <List var="paramList" y={562} width={640} height={378} repeatX={1} spaceY={8} vScrollBarSkin="">
        <Box width={640} height={58}>
          <Text var="tKey" x={12} width={230} height={56} valign="middle" fontSize={22} />
          <Input var="tValue" x={250} width={390} />
        </Box>
      </List>
      <MainButton var="btnSend" label="发送" x={205} y={954} />
    </Window>
  </View>
);
