import { Box, Image, living, NotOpen, Page, swing } from '../kit';

const [liner, gulls] = [1, 2];

export default (
  <Page
    title="跨服港"
    back="btn_close"
    backdrop="res/Image/Boss/banquet_bg.jpg"
    animations={[living('living', swing(liner, 'x', -24, 6), swing(gulls, 'y', 236, 254, 3))]}
  >
    <Image skin="Banquet/liner.png" compId={liner} y={444} width={136} height={64} />
    <Image skin="Banquet/gulls.png" compId={gulls} x={40} y={236} width={130} height={70} />
    <Box var="tabContent" width={720} height={1280} mouseThrough />
    <NotOpen y={506} />
    <Box var="tabNode" x={10} y={82} />
  </Page>
);
