import { range } from '../../tables/make';
import { Image, Mask, Paper, Popup, RichText, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="玩法说明" close="btn_close" width={640} height={580}>
      {range(1, 12).map(id => (
        <Image
          skin={`Lottery/zodiac_common_${id}.png`}
          x={26 + 92 * ((id - 1) % 6)}
          y={id > 6 ? 92 : 8}
          width={80}
          height={80}
        />
      ))}
      <Paper y={186} width={592} height={310}>
        <RichText var="txt_desc" x={22} y={22} width={548} color="#2a3258" fontSize={24} leading={14} wordWrap />
      </Paper>
    </Popup>
  </View>
);
