import { Box, Caption, DarkPaper, List, Mask, Popup, View } from '../kit';

export default (
  <View width={720} height={1280}>
    <Mask var="img_mask" alpha={0.75} />
    <Popup title="合作可获得" width={520} height={214} dark>
      <DarkPaper y={10} width={472} height={118} />
      <List
        var="awardList"
        x={236}
        y={30}
        width={448}
        height={78}
        anchorX={0.5}
        repeatY={1}
        spaceX={8}
        hScrollBarSkin=""
      >
        <Box renderType="render" width={78} height={78} />
      </List>
    </Popup>
    <Caption text="点击空白处关闭" y={770} width={720} fontSize={22} align="center" />
  </View>
);
