/*
 * Draws one post in the department chart, with its states stacked in a single card: selected, open
 * for appointment, locked or filled. The plus sign, the lock and the selection frame start hidden,
 * and the view shows what applies. The post title is drawn last, so it stays visible in each
 * state.
 */
import { postSize } from '../../art/pictures/JobAppointment/chart';
import { Box, Caption, Image, LightText, Piece, View } from '../kit';

/**
 * Used to centre the welcome picture and the icon. The plus sign and the lock have fixed positions
 * instead, both centred on x 98 (66 + 32 and 72 + 26), so they won't follow a change of postSize.
 */
const { width, height } = postSize;
const dark = { strokeColor: '#2a1a4f' };

/**
 * unlockBox covers the whole card, and mouseThrough lets clicks on its empty parts reach what lies
 * below. The bond label ends at 158, where its number begins, and the right padding of 6 keeps
 * them apart.
 */
export default (
  <View {...postSize}>
    <Image
      var="welcome"
      skin="JobAppoint/welcome.png"
      x={width / 2}
      y={height / 2}
      anchorX={0.5}
      anchorY={0.5}
      alpha={0}
      blendMode="lighter"
      mouseEnabled={false}
    />
    <Image var="ImgSelected" skin="JobAppoint/chosen.png" x={-10} y={-10} visible={false} />
    <Image var="Bg" skin="JobAppoint/pass.png" {...postSize} />
    <Image var="ImgIcon" x={width / 2} y={97} width={128} height={128} anchorX={0.5} anchorY={0.5} />
    <Piece kind="btn_plus" var="addImg" x={66} y={50} width={64} height={68} visible={false} />
    <Box var="ImgLock" visible={false}>
      <Piece kind="card_night" x={11} y={10} width={174} height={174} />
      <Piece kind="lock" x={72} y={46} width={52} height={62} />
    </Box>
    <Caption var="TxtTip" y={124} width={width} align="center" fontSize={22} {...dark} />
    <Box var="unlockBox" {...postSize} mouseThrough>
      <Image var="imgQuality" x={6} y={8} />
      <Piece kind="pill_night" x={100} y={14} width={84} height={32} />
      <LightText
        var="TxtFetterWord"
        text="羁绊"
        x={100}
        y={6}
        width={58}
        height={48}
        align="right"
        valign="middle"
        fontSize={20}
        padding="0,6,0,0"
      />
      <LightText
        var="TxtFetterNum"
        x={158}
        y={14}
        width={20}
        height={32}
        valign="middle"
        fontSize={22}
        color="#ffe184"
        bold
      />
    </Box>
    <Image skin="JobAppoint/title.png" x={8} y={168} />
    <LightText var="TxtPost" y={168} width={width} height={42} align="center" valign="middle" bold />
  </View>
);
