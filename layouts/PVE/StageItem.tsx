import { Box, Image, Label, Skeleton } from '../kit';

const star = { skin: 'PVENew/star_dark.png', width: 32, height: 32 };

/** A stage on the map of its chapter. */
export default (
  <Box width={100} height={118} anchorX={0.5} anchorY={0.5}>
    <Image var="tzImg" skin="PVENew/pve_dz.png" x={-10} y={52} />
    <Image var="icon" skin="PVENew/common_stage3.png" x={50} y={84} anchorX={0.5} anchorY={1} />
    <Skeleton var="dgEff" url="res/DragonBones/Pve/guankarukou.sk" x={50} y={84} />
    <Box var="starBox" x={2} y={86} width={96} height={36}>
      <Image var="star1" name="Star1" {...star} y={-4} />
      <Image var="star2" name="Star2" {...star} x={32} />
      <Image var="star3" name="Star3" {...star} x={64} y={-4} />
    </Box>
    <Label
      var="textName"
      name="TextName"
      text="1-5"
      x={-40}
      y={116}
      width={180}
      align="center"
      fontSize={20}
      italic
      color="#ffffff"
      stroke={2}
      strokeColor="#252525"
    />
    <Image var="bossBg" skin="PVENew/pve_boss2.png" y={-16}>
      <Image var="headImg" skin="Login/101.png" x={4} y={4} scaleX={0.72} scaleY={0.72}>
        <Image renderType="mask" skin="PVENew/pve_boss2.png" scaleX={1.28} scaleY={1.28} />
      </Image>
    </Image>
  </Box>
);
