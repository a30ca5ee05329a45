import { MainButton, Mask, Popup, Showcase, TensStepper, Text, View } from '../kit';
import { wine } from '../kit/soulMates';

const kind = { y: 242, width: 270, align: 'right', fontSize: 26 } as const;

export default (
  <View width={720} height={1280}>
    <Mask />
    <Popup title="批量赠送" close="btn_close" height={570}>
      <Showcase holder="box1" y={8} />
      <Text var="typeBox0" text="好感度" {...kind} />
      <Text var="typeBox1" text="魅力" {...kind} visible={false} />
      <Text var="textAddNum" x={280} y={238} width={200} fontSize={32} color={wine} bold />
      <TensStepper buttons={['btn_sub10', 'btn_sub', 'btn_add', 'btn_add10']} input="ipt_num" y={300} />
      <MainButton var="btn_ok" label="赠送" x={136} y={396} width={260} height={80} />
    </Popup>
  </View>
);
