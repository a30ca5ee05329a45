import { Box, Caption, Image, Page, Panel, PillTabs, RedDot, RoundButton, Skeleton } from '../kit';
import { DressShelf, dressArea } from '../kit/dresses';
import { Door, RoomScene } from '../kit/live';

/** The room is seen from nearer than on air, so that its furniture fills what the drawer leaves. */
const zoom = 1.2;
const top = -150;

/** By dress type: the middle of the tag with the dress's name, in the room. */
const tags = { 2: [136, 906], 3: [408, 846], 4: [538, 232], 5: [130, 280], 6: [540, 676] };

const onStage = (x: number, y: number) => ({ x: x * zoom, y: y * zoom + top });

export default (
  <Page title="装扮" back="closeBtn">
    <Panel var="bgScrollView" width={720} height={1280} hScrollBarSkin="">
      <Box width={720 * zoom} height={1280}>
        <RoomScene var="scene" y={top} scaleX={zoom} scaleY={zoom} />
        <Skeleton var="streamerSK" {...onStage(330, 1040)} scaleX={3} scaleY={3} mouseEnabled={false} overlaps />
        <Box var="labels" mouseEnabled={false} overlaps>
          {Object.entries(tags).map(([type, [x, y]]) => {
            const area = dressArea(Number(type));
            return (
              <Box name={`primp${type}`}>
                <Image
                  name="nameBg"
                  skin="WebCastPrimp/nameTag.png"
                  {...onStage(x, y)}
                  anchorX={0.5}
                  anchorY={0.5}
                  width={132}
                  height={40}
                >
                  <Caption name="nameTxt" width={132} height={40} align="center" valign="middle" fontSize={21} />
                </Image>
                <Skeleton
                  name="glitter"
                  url="res/DragonBones/WebCastPrimp/glitter.sk"
                  visible={false}
                  {...onStage(area.x + area.width / 2, area.y + area.height / 2)}
                />
              </Box>
            );
          })}
        </Box>
      </Box>
    </Panel>

    <Box var="itemBox" y={992} width={720} height={288} solid>
      <Image skin="res/Image/WebCastPrimp/drawer.png" width={720} height={288} />
      <PillTabs var="tabBar" labels="床,玩具,窗帘,挂画,摆件" selectedIndex={0} x={20} y={7} width={680} height={50} />
      {[1, 2, 3, 4, 5].map(tab => (
        <RedDot var={`img_redPoint${tab}`} x={tab * 137.6 - 12} y={0} />
      ))}
      <DressShelf var="itemList" x={52} y={64} />
      <RoundButton var="preBtn" kind="left" x={1} y={108} width={50} height={54} />
      <RoundButton var="nextBtn" kind="right" x={669} y={108} width={50} height={54} />
      <RedDot var="left_redPoint" x={4} y={92} />
      <RedDot var="right_redPoint" x={690} y={92} />
    </Box>
    <Image var="arrowImg" skin="WebCast/live_attire_5.png" x={294} y={948} width={132} height={46} />
    <Door var="attrBtn" icon="WebCastPrimp/door_attributes.png" label="总属性" x={626} y={899} width={84} />
  </Page>
);
