/*
 * Sets an island's name and a flourish over the shared banquet counter, which is drawn first and
 * so stays behind both.
 */
import { Caption, Image, View } from '../kit';
import { arriving, counter } from '../kit/banquets';

export default (
  <View width={720} height={1280} animations={[arriving]}>
    {counter('res/Image/Banquet/guide.png')}
    <Caption
      var="txt_island"
      x={160}
      y={158}
      width={400}
      align="center"
      fontSize={58}
      stroke={8}
      strokeColor="#3a1a9a"
    />
    <Image skin="Banquet/flourish.png" x={140} y={224} width={440} height={36} />
  </View>
);
