/*
 * Tells where an item can be got: the item, the number owned and its description on top, and below
 * them a list of sources. Each row carries a go button and a lock, which are found by name inside
 * the row, as the row is a template that repeats.
 */
import { Alcove, Box, Caption, Image, LightNote, LightText, Mask, Piece, Popup, Rows, rim, Text, View } from '../kit';

/**
 * Popup width 600 less 24 on either side. The header picture, the list and its rows all use it,
 * but places inside a row are fixed: the go button ends at 400 + 132 = 532, which leaves 20.
 */
const width = 552;

/**
 * ImgLock, at x 442, lies over ImgGo, which spans 400 to 532, so a row should show one of them.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup
      title="获取途径"
      close="btn_close"
      width={600}
      height={690}
      y={330}
      behind={<Alcove view="res/Image/Package/crossroads.png" who="res/DragonBones/Friend/seeker.sk" width={600} />}
    >
      <Image skin="res/Image/Package/hqtj_bg.png" y={8} width={width} height={186} />
      <Box var="item" x={18} y={20} />
      <LightNote var="ownLabel" text="拥有：" x={24} y={153} />
      <LightText var="itemNum" x={82} y={152} width={90} fontSize={22} bold color="#ffe184" />
      <LightText var="itemName" x={168} y={28} width={366} fontSize={30} bold />
      <LightNote var="itemInfo" x={168} y={76} width={366} height={108} fontSize={22} leading={4} wordWrap />
      <Rows var="fromList" y={210} width={width} height={388}>
        <Box width={width} height={96}>
          <Piece kind="row" name="ImgBg" width={width} height={96} />
          <Piece kind="pin" x={26} y={22} />
          <Text name="labFrom" x={82} width={310} height={92} valign="middle" fontSize={28} bold />
          <Piece kind="btn_rose" name="ImgGo" x={400} y={18} width={132} height={58}>
            <Caption text="前往" width={132} height={54} align="center" valign="middle" strokeColor={rim('rose')} />
          </Piece>
          <Piece kind="lock" name="ImgLock" x={442} y={18} />
        </Box>
      </Rows>
    </Popup>
  </View>
);
