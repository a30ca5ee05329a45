import { MainButton, Mask, Note, Popup, Showcase, TensStepper, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    {/* High enough that no 使用 lies under that of an item's tip: who taps on uses nothing more. */}
    <Popup title="批量使用" close="btn_close" y={240} height={550}>
      <Showcase holder="box1" y={8} />
      <Note text="使用数量" y={244} width={532} align="center" fontSize={22} />
      <TensStepper buttons={['btn_sub10', 'btn_sub', 'btn_add', 'btn_add10']} input="ipt_num" y={282} />
      <MainButton var="btn_ok" label="使用" x={136} y={376} width={260} height={80} />
    </Popup>
  </View>
);
