/*
 * Draws one card in layers: background, picture, dimming, shine, frame, then marks, button and
 * texts. `starList` and `recruitBox` overlap at the foot, so the view must show one of them at a
 * time. Except for the root and `imgRedPoint`, which also have a `name`, the parts are reached by
 * their `var`.
 */
import { colour } from '../../art/palette';
import { Box, Button, Caption, Image, LightText, List, Skeleton, skin } from '../kit';

/**
 * The window of the picture, centred in the card: 8 + 140 + 8 = 156. `img` replaces y and height
 * after the spread and runs from 10 to 150; the dimming starts 2 higher and ends at 150 too, where
 * the name begins.
 */
const pane = { x: 8, y: 8, width: 140, height: 142 };
/**
 * For texts that lie on the picture. Spread it before other properties: `textName` sets its size
 * of 23 after it and so overrides the 20.
 */
const onPicture = { fontSize: 20, stroke: 4, strokeColor: colour.night } as const;
/**
 * For the two numbers of the fragments. The first is aligned right and ends at 24 + 48 = 72, the
 * second begins at 73, so they read as one.
 */
const count = { y: 2, height: 26, valign: 'middle', fontSize: 20, bold: true } as const;

/** A streamer's card; the ornaments of its frame reach beyond it. Stars and fragments share the place at its foot. */
export default (
  <Box name="CardItem" width={156} height={220}>
    <Image var="imgBg" x={-12} y={-14} width={180} height={244} />
    <Image var="img" {...pane} y={10} height={140} />
    <Image var="imgMask" skin="Card/dimmed.png" sizeGrid="12,12,12,12" {...pane} visible={false} />
    <Skeleton var="shine" url="res/DragonBones/Card/shine.sk" x={78} y={110} mouseEnabled={false} />
    <Image var="imgQuality" x={-6} y={-4} />
    <Image var="imgRecruit" x={78} y={110}>
      <Skeleton var="recruitSK1" url="res/DragonBones/Card/kezhaomu_1.sk" blendMode="lighter" />
      <Skeleton url="res/DragonBones/Card/kezhaomu_2.sk" />
    </Image>
    <Image var="jobImg" x={8} y={52} />
    <Button
      var="btnGet"
      {...skin('pill_night')}
      label="查看获取来源"
      x={5}
      y={104}
      width={146}
      height={44}
      labelSize={20}
    />
    <Image var="imgRedPoint" name="ImgRedPoint" skin="CommonNew/common_042.png" x={136} y={-8} width={26} height={26} />
    <List var="starList" x={16} y={184} width={124} height={28} repeatX={5} repeatY={1} spaceX={-4}>
      <Image skin="Common/card_star.png" width={28} height={28} />
    </List>
    <Box var="recruitBox" x={18} y={183} width={124} height={30}>
      <Image skin="Card/card_puzzle.png" y={1} width={27} height={27} />
      <LightText var="textProgress" {...count} x={24} width={48} align="right" />
      <LightText var="textRecruitRequire" {...count} x={73} width={50} />
    </Box>
    <Caption
      var="textName"
      {...onPicture}
      x={6}
      y={150}
      width={144}
      height={32}
      align="center"
      valign="middle"
      fontSize={23}
    />
    <Caption var="textLevel" {...onPicture} x={11} y={123} />
    <Box var="stageBox" x={96} y={123} width={48} height={26}>
      <Caption var="textStage" {...onPicture} width={48} align="right" color="#fff771" />
    </Box>
    <Caption var="jobTxt" {...onPicture} x={8} y={52} />
  </Box>
);
