/*
 * Frames a tabbed home page: tabContent is the empty holder for a tab's content, with the tabs and
 * their red dots drawn above it.
 */
import { Box, Page, PillTabs, RedDot } from '../kit';

export default (
  <Page title="我的主页" back="btn_close" backdrop="res/Image/Background/player_07.png" backdropVar="_bg">
    <Box var="tabContent" width={720} height={1280} mouseThrough />
    <PillTabs var="tab_page" x={18} y={102} width={288} height={60} labelSize={28} />
    <Box var="box_redPoint" x={138} y={96} mouseEnabled={false}>
      {[0, 1].map(tab => (
        <RedDot name={`img_redPoint${tab}`} x={tab * 148} />
      ))}
    </Box>
  </Page>
);
