/*
 * Lays out a popup for the treasure hunt rules, with a picture strip above a sheet of text. TxtMsg
 * starts empty and wraps at 544, which is the sheet's 592 less a margin of 24 on both sides.
 */
import { Box, Image, Mask, Paper, Popup, Text, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="寻宝规则" close="BtnClose" width={640} height={550}>
      <Box var="Bg">
        <Image skin="res/Image/HuntTreasure/counter.png" y={6} width={592} height={185} />
        <Image skin="res/Image/HuntTreasure/hoard_3.png" x={404} y={66} width={180} height={102} />
      </Box>
      <Paper back="ImgTxtBg" y={204} width={592} height={262}>
        <Text var="TxtMsg" x={24} y={24} width={544} wordWrap leading={18} />
      </Paper>
    </Popup>
  </View>
);
