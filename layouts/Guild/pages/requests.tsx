import { Box, Empty, Input, ListRow, Mask, Note, Piece, QuietButton, Rows, SmallButton, Text, Window } from '../../kit';

export const RequestsPanel = () => (
  <Box var="requestView" visible={false}>
    <Mask />
    <Window name="requestFrame" title="申请列表" close="btnCloseRequests" y={230} height={820}>
      <Rows var="applyList" x={4} y={8} width={632} height={560} spaceY={8}>
        <ListRow width={632} height={120}>
          <Box var="headBox" x={16} y={16} />
          <Text var="labName" x={118} y={20} fontSize={26} bold />
          <Note var="labLev" x={118} y={68} fontSize={22} />
          <Note var="labPower" x={200} y={68} fontSize={22} />
          <SmallButton var="btnRefuse" tone="lilac" label="拒绝" x={384} y={32} width={110} />
          <SmallButton var="btnOk" label="同意" x={504} y={32} width={110} />
        </ListRow>
      </Rows>
      <Empty var="noRequests" text="暂时没有人申请" x={140} y={150} />
      <Piece kind="line" x={10} y={584} width={620} height={4} />
      <Box var="AutoBox" x={8} y={614}>
        <Piece kind="check_off" var="imgCheck" width={56} height={56}>
          <Piece kind="check_on" var="imgSelect" width={56} height={56} />
        </Piece>
        <Input var="inputLev" x={68} width={96} align="center" allow="0-9" maxLength={4} />
        <Text text="级及以上自动加入" x={174} height={56} valign="middle" />
      </Box>
      <QuietButton var="btnClean" label="全部清空" x={438} y={608} width={194} />
    </Window>
  </Box>
);
