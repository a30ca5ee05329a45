import { Box, Image, Note, Text } from '../kit';

/** A letter in the mailbox. */
export default (
  <Box>
    <Image var="bg" skin="Friend/yj002.png" width={640} height={126} />
    <Image var="imgRead" skin="Friend/friend_020.png" x={520} y={14} width={104} height={92} />
    <Image var="imgMail" skin="Friend/friend_015.png" x={32} y={14} width={96} height={92} />
    <Text var="textTitle" text="圣诞节" x={146} y={22} width={330} fontSize={28} bold />
    <Note var="textTime" text="刚刚" x={146} y={76} width={330} fontSize={22} />
    <Image var="imgAttachment" skin="Friend/friend_017.png" x={476} y={28} width={64} height={64} />
    <Image var="imgNew" skin="Friend/friend_018.png" x={552} y={22} width={66} height={76} />
    <Image skin="Friend/friend_line.png" x={146} y={64} width={310} height={4} />
  </Box>
);
