import { Box, Caption, Skeleton, View } from '../kit';

export default (
  <View width={720} height={1280} mouseThrough>
    <Box var="redNode" x={612} y={872} width={100} height={124} solid>
      <Skeleton url="res/DragonBones/RedEnvelope/button.sk" x={50} y={50} />
      <Caption text="抢红包" y={94} width={100} align="center" fontSize={22} color="#ffeeb8" strokeColor="#9c1028" />
    </Box>
  </View>
);
