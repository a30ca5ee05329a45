import { Box, Caption, GainButton, Image, Mask, Piece, RichText, Text, View } from '../kit';

const stage = { width: 720, height: 1280 } as const;
/** The fourth template holds the whole headline in one text. */
const twoLines = { x: 100, width: 380, height: 132, leading: 20, wordWrap: true } as const;

/** A front page: the headline on its dark band, over the photo. */
function Template({ n, photo }: { n: number; photo: string }) {
  const line = { x: 24, width: 532, height: 66, color: '#ffffff', fontSize: n === 1 ? 50 : 40, bold: true } as const;
  const align = n === 1 ? 'left' : 'center';
  return (
    <Box name={`template${n}`} x={70} y={330} width={580} height={560} visible={false}>
      <Image skin={photo} width={580} height={560} />
      <RichText name="firstHalf" {...line} y={22} align={align} valign="middle" {...(n === 4 && twoLines)} />
      <RichText name="lastHalf" {...line} y={88} align={n === 1 ? 'right' : align} valign="middle" />
    </Box>
  );
}

export default (
  <View {...stage}>
    <Mask var="btn_click" alpha={0.9} />
    <Box var="hint" y={1000} width={720} height={280} mouseEnabled={false}>
      <Piece kind="shade" width={720} height={280} />
      <Caption text="点击任意位置继续" y={130} width={720} align="center" fontSize={26} />
    </Box>
    <Box var="boxTemplate" {...stage} mouseEnabled={false}>
      <Image skin="res/Image/Newspaper/news_0.png" x={20} y={130} width={680} height={980} />
      <Image skin="Common/token_diamond_b.png" x={560} y={232} width={36} height={36} />
      <Text var="bindDiaomd" x={598} y={232} width={52} height={36} valign="middle" bold />
      <Template n={1} photo="res/Image/Newspaper/news_01.png" />
      <Template n={2} photo="res/Image/Newspaper/news_02.png" />
      <Template n={3} photo="res/Image/Newspaper/news_03.png" />
      <Template n={4} photo="res/Image/Newspaper/news_04.png" />
    </Box>
    <GainButton var="shareBtn" label="分享" x={245} y={1180} visible={false} />
  </View>
);
