import { LongText, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Window title="运行日志" close="btn_close" y={60} height={1160}>
      <LongText var="txt_errorMsg" width={640} height={1030} />
    </Window>
  </View>
);
