import { colour } from '../../art/palette';
import { Box, Button, Caption, Image, Label, List, Skeleton } from '../kit';

const onName = { x: 6, width: 144, align: 'center', color: colour.ink, bold: true } as const;
const onPicture = { fontSize: 20, stroke: 4, strokeColor: colour.ink } as const;

/** A streamer's card. Stars and fragments share one place: the screen shows either. */
export default (
  <Box name="CardItem" width={156} height={220}>
    <Image var="imgBg" skin="Card/card_r.png" sizeGrid="24,24,24,24" width={156} height={220} />
    <Image var="img" x={8} y={8} width={140} height={140} />
    <Image
      var="imgMask"
      skin="CommonNew/card_shadow_05.png"
      sizeGrid="26,26,26,26"
      width={156}
      height={218}
      visible={false}
    />
    <Image var="imgQuality" skin="Card/card_s_ssr.png" x={40} y={2} anchorX={0.5} />
    <Image var="imgRecruit" x={78} y={92}>
      <Skeleton var="recruitSK1" url="res/DragonBones/Card/kezhaomu_1.sk" />
      <Skeleton url="res/DragonBones/Card/kezhaomu_2.sk" />
    </Image>
    <Image var="jobImg" x={8} y={52} />
    <Button var="btnGet" label="查看获取来源" x={4} y={72} width={148} height={56} labelSize={22} labelStroke={4} />
    <Image var="imgRedPoint" name="ImgRedPoint" skin="CommonNew/common_042.png" x={134} y={-6} />
    <Image skin="Card/py032.png" sizeGrid="30,30,32,30" x={6} y={166} width={144} height={48} />
    <List var="starList" x={9} y={132} width={139} height={34} repeatX={5} repeatY={1} spaceX={-8}>
      <Image renderType="render" skin="Common/card_star.png" width={34} height={34} />
    </List>
    <Box var="recruitBox" x={10} y={132} width={136} height={34}>
      <Image skin="Card/card_puzzle.png" width={32} height={32} />
      <Caption var="textRecruitRequire" text="/80" {...onPicture} x={83} y={5} width={53} />
      <Caption var="textProgress" text="999" {...onPicture} x={32} y={5} width={51} align="right" />
    </Box>
    <Label var="textName" text="主播名称" {...onName} y={167} height={44} valign="middle" fontSize={24} />
    <Caption var="textLevel" text="300级" {...onPicture} x={12} y={106} />
    <Box var="stageBox" x={84} y={106} width={60} height={26}>
      <Caption var="textStage" text="+10" {...onPicture} width={60} align="right" color="#fff771" />
    </Box>
    <Caption var="jobTxt" text="职员" {...onPicture} x={8} y={52} />
  </Box>
);
