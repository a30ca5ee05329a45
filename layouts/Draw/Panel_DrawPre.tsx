import { Box, Caption, Image, List, Mask, Panel, Piece, View, Window } from '../kit';

const tiers = [
  { name: 'box_level3', title: '压轴阵容', tone: 'gold' },
  { name: 'box_level2', title: '实力阵容', tone: 'rose' },
  { name: 'box_level1', title: '新秀阵容', tone: 'grape' },
];

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window title="主播预览" close="btnClose" y={90} width={716} height={1110} dark>
      <Panel var="preView" x={-8} width={692} height={990} vScrollBarSkin="">
        <Box var="box_content" width={692}>
          {tiers.map(({ name, title, tone }) => (
            <Box var={name} width={692} height={310}>
              <Image name="stage" skin={`res/Image/Draw/tier_${tone}.png`} x={4} y={4} width={684} height={312} />
              <Piece kind={`ribbon_${tone}`} x={186} width={320} height={64} />
              <Caption text={title} y={4} width={692} height={44} align="center" valign="middle" fontSize={26} />
              <List
                name="itemList"
                x={346}
                y={72}
                anchorX={0.5}
                width={664}
                height={236}
                repeatX={4}
                spaceX={12}
                spaceY={10}
              >
                <Box width={157} height={236} />
              </List>
            </Box>
          ))}
        </Box>
      </Panel>
    </Window>
  </View>
);
