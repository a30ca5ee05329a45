/*
 * Lays out a tool window for protocol messages: a name is typed and read with one button, and the
 * text below can be edited and sent with another.
 */
import { Input, MainButton, Mask, OtherButton, Piece, TextInput, View, Window } from '../kit';

/**
 * infoDetail sits 20 inside its panel on all sides: 640 - 40 = 600 and 636 - 40 = 596.
 */
export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="协议文本" close="closeBtn" y={170} height={940}>
      <Input var="getInfo" width={488} height={68} prompt="协议名，如 m_pay_shop_info_tos" />
      <OtherButton var="getBtn" label="读取" x={500} width={140} height={68} />
      <Piece kind="panel" y={84} width={640} height={636} />
      <TextInput
        var="infoDetail"
        x={20}
        y={104}
        width={600}
        height={596}
        color="#4a2c6d"
        leading={6}
        multiline
        prompt="{ }"
      />
      <MainButton var="sendBtn" label="发送" x={205} y={736} />
    </Window>
  </View>
);
