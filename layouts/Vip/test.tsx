/*
 * Lays out a trial page for controls, in three titled sections: a picture beside an empty effect
 * node, tabs, and two kinds of list. Both lists use the same Entry template at different sizes.
 */
import { Box, Card, Image, Page, PillTabs, Rows, ScaleList, Section, Text } from '../kit';

/**
 * The text is 4 lower in height than its card, which puts its middle 2 above the card's: 58
 * instead of 60 for a height of 120.
 */
const Entry = ({ width, height }: { width: number; height: number }) => (
  <Card width={width} height={height}>
    <Text var="txt" width={width} height={height - 4} align="center" valign="middle" />
  </Card>
);

export default (
  <Page title="控件试验" back="closeBtn" hud="none">
    <Section text="遮罩与特效" x={30} y={104} width={660} />
    <Image var="aaa" skin="res/Image/Vip/card_8.png" x={30} y={150} width={460} height={300} />
    <Box var="spNode" x={520} y={220} />
    <Section text="页签" x={30} y={466} width={660} />
    <Box var="tabNode" x={30} y={514} />
    <PillTabs var="tab_nav" x={30} y={592} width={540} />
    <Section text="列表" x={30} y={676} width={660} />
    <ScaleList
      var="panelList"
      y={728}
      width={720}
      height={170}
      hScrollBarSkin=""
      maxScale={1.4}
      scaleIndex={2}
      space={8}
    >
      <Entry width={126} height={120} />
    </ScaleList>
    <Rows var="m_list" x={30} y={916} width={660} height={340} spaceY={6}>
      <Entry width={660} height={70} />
    </Rows>
  </Page>
);
