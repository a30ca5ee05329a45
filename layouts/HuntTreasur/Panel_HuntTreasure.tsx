/*
 * Frames the treasure hunt page: an empty NodeChildView for content, a notice for a locked vault,
 * and a row of tabs along the bottom.
 */
import { Box, Caption, Image, List, Page, Piece } from '../kit';

/**
 * The tab bar follows NodeChildView and so is drawn over whatever is put there. Three 230 wide
 * tabs fill the list's 690, centred on x 360. ImgLoop and ImgBtn share the centre 53, 51, so the
 * ring surrounds the icon.
 */
export default (
  <Page title="寻宝" back="BtnClose" backdrop="res/Image/Background/bg.jpg" backdropVar="Bg">
    <Caption
      var="TxtLocked"
      text="宝库还锁着，提升等级后再来吧"
      y={760}
      width={720}
      align="center"
      fontSize={30}
      visible={false}
    />
    <Box var="NodeChildView" />
    <Image skin="HuntTreasure/tab_bar.png" sizeGrid="6,4,4,4" y={1168} width={720} height={112} />
    <List var="ListViewType" x={360} y={1170} width={690} height={104} repeatY={1} anchorX={0.5}>
      <Box width={230} height={104}>
        <Image var="Bg" skin="HuntTreasure/tab_light.png" x={5} />
        <Piece var="ImgLoop" kind="avatar" x={15} y={13} width={76} height={76} />
        <Image var="ImgBtn" x={27} y={25} width={52} height={52} />
        <Caption var="TxtBtn" x={96} width={120} height={100} valign="middle" fontSize={26} strokeColor="#35188f" />
      </Box>
    </List>
  </Page>
);
