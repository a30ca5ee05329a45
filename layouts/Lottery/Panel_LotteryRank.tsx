import { Mask, View, Window } from '../kit';
import { CatCrest, Standings } from '../kit/lottery';

export default (
  <View width={720} height={1280}>
    <Mask />
    <CatCrest />
    <Window title="生肖榜" close="btn_close" dark width={640} height={960} y={160}>
      <Standings value="奖金" x={12} y={12} height={820} />
    </Window>
  </View>
);
