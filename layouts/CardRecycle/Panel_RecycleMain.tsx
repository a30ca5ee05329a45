import { Box, Page, TabStrip, View } from '../kit';

/** The tabs stand in the head, so that a page has all the room below it. */
export default (
  <View width={720} height={1280}>
    <Page back="btn_close" hud="none" backdrop="res/Image/Background/gsjy_144.png">
      <Box var="contentContainer" width={720} height={1280} mouseThrough />
    </Page>
    <TabStrip var="tab_type" x={90} y={14} width={292} height={64} labelSize={28} />
    <Box var="Top" y={16} />
  </View>
);
