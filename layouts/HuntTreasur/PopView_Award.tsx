/*
 * Lays out the award screen: a chest, a band with the prize and the sums gained, and two buttons
 * with a price under the right one. Node fills the screen and is anchored at its middle, so
 * scaling it grows the content from the centre while the mask outside it stays put. The chest's
 * motions are attached to the root View, not to the Chest itself.
 */
import { Box, Caption, GainButton, GoldText, Image, LightText, MainButton, Mask, Piece, View } from '../kit';
import { Chest, chestMotions } from '../kit/vault';

/**
 * Keeps both buttons level and equal. At x 78 and 391 they span 78 to 641, nearly centred on 720.
 * The discount flag's picture and text repeat the same x, y, width and height, so move them
 * together.
 */
const button = { y: 781, width: 250, height: 70 };

/** Laid out for one prize; the view moves the nodes for more. */
export default (
  <View width={720} height={1280} animations={chestMotions}>
    <Mask var="Bg" alpha={0.94} />
    <Box var="Node" x={360} y={640} width={720} height={1280} anchorX={0.5} anchorY={0.5}>
      <Chest hunt={1} x={360} y={420} />
      <Image
        var="ImgItemBg"
        skin="res/Image/HuntTreasure/awardBand.png"
        sizeGrid="40,0,40,0"
        y={472}
        width={720}
        height={298}
      />
      <Image var="ImgStand" skin="res/Image/HuntTreasure/stand.png" x={150} y={530} />
      <Image var="ImgTitle" skin="res/Image/Common/common_title_gxhd.png" x={222} y={386} width={276} height={100} />
      <Image var="ImgGetMoney" skin="Common/token_goldcoin.png" x={216} y={500} width={42} height={42} />
      <GoldText var="TxtGetMoney" x={261} y={511} />
      <LightText var="TxtInfo" text="获得积分" x={388} y={511} />
      <GoldText var="TxtVal" x={490} y={511} />
      <Box var="RootItem" x={360} y={640} />
      <MainButton var="BtnLeft" label="确定" x={78} {...button} />
      <GainButton var="BtnRight" x={391} {...button}>
        <Piece var="ImgFlagBg" kind="badge" x={186} y={-16} width={76} height={32} />
        <Caption
          var="TxtFlag"
          text="九折"
          x={186}
          y={-16}
          width={76}
          height={32}
          align="center"
          valign="middle"
          fontSize={20}
          stroke={0}
        />
      </GainButton>
      <Image var="ImgMoney" skin="Common/token_diamond.png" x={460} y={853} width={40} height={40} />
      <LightText var="TxtMoney" x={506} y={860} bold />
    </Box>
  </View>
);
