import { Input, List, ListRow, MainButton, Mask, SmallButton, Text, View, Window } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="开发者指令" close="btn_close" y={110} height={1060}>
      <Input var="ipt_gm" width={488} height={68} prompt="指令:参数" maxLength={300} />
      <MainButton var="btn_excu" label="执行" x={500} width={140} height={68} />
      <List var="list_gm" y={86} width={640} height={850} repeatX={1} spaceY={8} vScrollBarSkin="">
        <ListRow width={640} height={72} solid>
          <Text var="lb_gmTip" x={22} width={480} height={70} valign="middle" />
          <SmallButton var="btn_gmExcu" label="执行" tone="grape" x={518} y={10} width={108} height={52} />
        </ListRow>
      </List>
    </Window>
  </View>
);
