import { LongText, Popup, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Popup title="程序出错了" close="btn_close" width={680} height={900}>
      <LongText var="txt_errorMsg" y={6} width={632} height={800} />
    </Popup>
  </View>
);
