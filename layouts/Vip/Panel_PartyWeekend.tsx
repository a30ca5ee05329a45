import { Box, Caption, Image, Skeleton, View, weekPage } from '../kit';
import { PartyCounter, PartyLists } from '../kit/party';

/** A page of the weekend's activities. */
export default (
  <View width={720} height={1280} mouseThrough>
    <Box y={weekPage.top} scaleX={720 / 640} scaleY={720 / 640}>
      <Image skin="res/Image/Party/pool.png" width={640} height={290} />
      <Skeleton url="res/DragonBones/Party/poolHost.sk" x={490} y={556} scaleX={0.86} scaleY={0.86} />
      <Image skin="Party/weekendHeadline.png" x={14} y={38} />
      <PartyCounter x={30} y={136} />
      <Caption var="TxtActivityTime" x={26} y={234} width={330} fontSize={21} strokeColor="#1a4fa0" />
      <Image skin="res/Image/Party/poolside.png" y={276} width={640} height={658} />
      <PartyLists x={16} y={310} height={654} scaleX={0.95} scaleY={0.95} />
    </Box>
  </View>
);
