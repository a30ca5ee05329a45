/*
 * Lays out the talent tree as a scrolling panel above a fixed foot with the points left and the
 * reset button. The tree itself is not drawn here: treeContainer holds one hidden badge.
 */
import { Box, GoldText, Image, LightText, OtherButton, Page, Panel, RedDot } from '../kit';
import { TalentBadge } from './parts/talent';

/**
 * Centres the foot's texts on 1196 + 34 = 1230, the line on which both pictures and the reset
 * button are centred too.
 */
const foot = { y: 1196, height: 68, valign: 'middle' } as const;

export default (
  <Page title="天赋" back="btn_close" hud="none" backdrop="res/Image/Talent/sky.jpg">
    <Panel var="pl_tree" x={10} y={96} width={700} height={1080} vScrollBarSkin="">
      <Box var="treeContainer" width={700}>
        <TalentBadge name="talentNodeClone" visible={false} />
      </Box>
    </Panel>
    <Image skin="Talent/point.png" x={24} y={1200} width={60} height={60} />
    <RedDot var="img_redPoint" x={62} y={1192} />
    <LightText text="天赋点" x={96} {...foot} fontSize={26} />
    <GoldText var="txt_talentPoint" x={186} width={100} {...foot} fontSize={36} />
    <Image var="img_resetProp" x={372} y={1202} width={56} height={56} />
    <LightText var="txt_propNum" x={434} width={76} {...foot} />
    <OtherButton var="btn_reset" label="重置" x={516} y={1196} width={180} height={68} />
  </Page>
);
