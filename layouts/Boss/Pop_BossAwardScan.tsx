/*
 * Shows what a cooperation can bring, as one row of items on a dark sheet. The hint about closing
 * stands below the popup, outside it.
 */
import { Box, Caption, DarkPaper, Image, List, Mask, Popup, View } from '../kit';

/**
 * Six cells fill the list exactly: 6 * 78 + 5 * 8 = 508. With `anchorX` 0.5 at x 266, the list is
 * centred on the 532 wide sheet.
 */
export default (
  <View width={720} height={1280}>
    <Mask var="img_mask" alpha={0.75} />
    <Popup title="合作可获得" height={430} dark>
      <Image skin="res/Image/Ballroom/presents.png" y={4} width={532} height={210} />
      <DarkPaper y={226} width={532} height={118} />
      <List
        var="awardList"
        x={266}
        y={246}
        width={508}
        height={78}
        anchorX={0.5}
        repeatY={1}
        spaceX={8}
        hScrollBarSkin=""
      >
        <Box width={78} height={78} />
      </List>
    </Popup>
    <Caption text="点击空白处关闭" y={880} width={720} fontSize={22} align="center" />
  </View>
);
