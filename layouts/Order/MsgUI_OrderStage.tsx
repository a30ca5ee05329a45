import { Card, MainButton, Mask, Note, Text, View, Window } from '../kit';
import { breathing, Showcase } from '../kit/orders';

const Power = ({ x, caption, amount }: { x: number; caption: string; amount: string }) => (
  <Card x={x} y={554} width={300} height={104}>
    <Note text={caption} y={14} width={300} align="center" fontSize={22} />
    <Text var={amount} y={46} width={300} align="center" fontSize={36} bold />
  </Card>
);

export default (
  <View width={720} height={1280} animations={[breathing(1, 2)]}>
    <Mask var="NodeClickMask" />
    <Window title="研发新品" close="BtnClose" y={170} height={940}>
      <Showcase />
      <Power x={12} caption="推荐执行力" amount="TxtExec1" />
      <Power x={328} caption="当前执行力" amount="TxtExec2" />
      <Note text="限时做出典藏版，即可投产新品" y={674} width={640} align="center" fontSize={22} />
      <MainButton var="BtnStageUp" label="开始研发" x={170} y={718} width={300} height={84} />
    </Window>
  </View>
);
