import { Box, Image, Note, Text } from '../kit';

/** A letter in the mailbox. */
export default (
  <Box renderType="render">
    <Image var="bg" skin="Friend/yj002.png" sizeGrid="26,28,30,28" width={640} height={126} />
    <Image var="imgRead" skin="Friend/friend_020.png" x={542} y={39} width={83} height={48} />
    <Image var="imgMail" skin="Friend/friend_015.png" x={26} y={20} width={84} height={84} />
    <Text var="textTitle" text="圣诞节" x={136} y={28} width={330} fontSize={28} bold />
    <Note var="textTime" text="刚刚" x={136} y={76} width={330} fontSize={22} />
    <Image var="imgAttachment" skin="Friend/friend_017.png" x={462} y={32} width={62} height={62} />
    <Image var="imgNew" skin="Friend/friend_018.png" x={556} y={36} width={56} height={54} />
    <Image skin="Friend/friend_line.png" sizeGrid="1,30,1,30" x={136} y={66} width={310} />
  </Box>
);
