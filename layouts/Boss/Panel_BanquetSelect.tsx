import { range } from '../../tables/make';
import { Box, Image, living, Piece, PillTabs, pageEdge, RedDot, swing, View } from '../kit';
import { arriving, counter } from '../kit/banquets';

const boat = 1;

export default (
  <View width={720} height={1280} animations={[living('living', swing(boat, 'x', 460, 520)), arriving]}>
    <Piece kind="card_dusk" x={-20} y={1140} width={760} height={160} />
    <Box y={pageEdge.bottomBar - 1280} width={720} height={1280}>
      <Image skin="res/Image/Banquet/riverfront.jpg" width={720} height={1280} />
      {counter('res/Image/Banquet/hostess.png')}
      <Image skin="Banquet/riverBoat.png" compId={boat} x={460} y={584} width={136} height={64} />
    </Box>
    <PillTabs var="tab_nav" x={360} y={122} width={535} height={56} anchorX={0.5} labelSize={26} />
    <Box var="box_redPoint" x={440} y={114} width={400} height={28} anchorX={0.5} mouseEnabled={false}>
      {range(0, 2).map(i => (
        <RedDot name={`img_redPoint${i}`} x={181 * i} />
      ))}
    </Box>
  </View>
);
