import { Box, Empty, GainButton, LightText, List, MainButton, Mask, OtherButton, Page, Popup, TabStrip } from '../kit';
import { onStrip, Photograph } from './parts/Photograph';

const button = { y: 1160, width: 210, height: 76 };

export default (
  <Page title="图鉴" back="btnClose" hud="none" backdrop="res/Image/AnchorIllustration/album.jpg">
    <TabStrip var="tabBar" labels="蓝色,紫色,金色,红色,粉色" x={40} y={196} width={640} />
    <List
      var="anchorList"
      x={62}
      y={296}
      width={618}
      height={690}
      repeatX={3}
      spaceX={20}
      spaceY={24}
      vScrollBarSkin=""
    >
      <Photograph>
        <LightText name="activationName" {...onStrip} bold />
      </Photograph>
    </List>
    <OtherButton var="allAttrBtn" label="总属性" x={26} {...button} />
    <MainButton var="fettersBtn" label="主播羁绊" x={255} {...button} />
    <GainButton var="swallowBtn" label="碎片吞噬" x={484} {...button} />
    <Box var="allAttrLayer" width={720} height={1280} visible={false}>
      <Mask />
      <Popup title="图鉴总属性" close="closeAttrLayerBtn">
        <Empty text="激活主播后，属性会记在这里" x={86} y={40} visible />
      </Popup>
    </Box>
  </Page>
);
