/*
 * Announces a higher level: the old and new level stand side by side with an arrow between them,
 * above one row for a feature and a button to dismiss the popup. The row carries both an opened
 * badge and a lock with a note.
 */
import { Badge, Box, Image, ListRow, MainButton, Mask, Note, Piece, Popup, Text, View } from '../kit';

/**
 * The badge and the lock share x 416 and overlap, and neither is hidden here, so one of them has
 * to be hidden when the row is filled.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="等级提升" scene="res/Image/Role/nextFloor.png" width={640} height={836}>
      <Text var="txtOldLv" x={14} y={54} width={166} height={64} align="right" valign="middle" fontSize={28} />
      <Piece kind="up" x={212} y={86} width={44} height={44} rotation={90} anchorX={0.5} anchorY={0.5} />
      <Text var="txtNowLv" x={244} y={54} height={64} valign="middle" fontSize={44} bold color="#ff4f97" />
      <Box var="box0" x={16} y={222} width={560} height={130}>
        <ListRow width={560} height={130} />
        <Image name="img" x={24} y={15} width={96} height={96} />
        <Text name="txtTitle" x={140} y={26} width={250} fontSize={28} bold />
        <Note name="txtDesc" x={140} y={68} width={270} fontSize={22} />
        <Box name="boxOpen" x={416} y={40}>
          <Badge kind="tag" text="已开启" width={120} height={44} />
        </Box>
        <Box name="boxNotOpen" x={416} y={24}>
          <Piece kind="lock" x={44} width={34} height={40} />
          <Note name="txtOpen" y={46} width={122} align="center" />
        </Box>
      </Box>
      <MainButton var="btnOk" label="知道了" x={181} y={668} />
    </Popup>
  </View>
);
