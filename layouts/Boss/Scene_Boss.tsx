/*
 * Draws the room of the boss fight and marks the spots where figures, entrances and effects
 * belong. The spots come from `floorPlan`, and the boss and the holder have a second pair of them
 * for a guild. Later children are drawn over earlier ones, so the four effect layers lie above the
 * figures, and they let touches through. The beams and `searchlights` belong together: the
 * animation finds the beams by their compIds 1 and 2. The rebirth card lies outside `Content`, so
 * it stays put when the room is moved.
 */
import { entrances, inGuild, places, room, usual } from '../../art/pictures/BossFight/floorPlan';
import { Box, Caption, GainButton, GoldText, Image, LightNote, Page, Sprite } from '../kit';
import { beams, searchlights } from './parts/searchlights';

/**
 * As wide as the card, so a line at x 0 is centred on it. `as const` keeps the type of `align` at
 * 'center' instead of a plain string.
 */
const centredLine = { width: 320, align: 'center' } as const;

/** The fight's HUD has the top down to y 240, the left side down to y 710 and the right side down to y 340. */
export default (
  <Page title="宴会商谈" back="btn_exit" animations={[searchlights]}>
    <Box var="Content" x={-180} {...room} overlaps>
      <Image var="img_bg" {...room} />
      {beams}
      <Box var="box_playerNode">
        {[usual.boss, ...places].map((spot, place) => (
          <Sprite name={`place${place}`} {...spot} />
        ))}
        <Sprite var="place0_normal" {...usual.boss} />
        <Sprite var="belongNode_normal" {...usual.holder} />
        <Sprite var="place0_guide" {...inGuild.boss} />
        <Sprite var="belongNode_guide" {...inGuild.holder} />
      </Box>
      <Sprite var="leftEntranceNode" {...entrances.left} />
      <Sprite var="rightEntranceNode" {...entrances.right} />
      <Sprite var="bottomEntranceNode" {...entrances.bottom} />
      {['itemNode', 'bulletNode', 'dialogNode', 'damageNode'].map(layer => (
        <Sprite var={layer} mouseEnabled={false} />
      ))}
    </Box>

    <Box var="rebirthInfo" x={200} y={468} width={320} height={250} visible={false}>
      <Image skin="res/Image/Boss/placeCard.png" />
      <Caption var="txt_rebirthName" {...centredLine} y={28} />
      <LightNote text="嘉宾休息中" {...centredLine} y={66} />
      <GoldText var="txt_rebirthTime" text="稍后回来" {...centredLine} y={94} fontSize={48} />
      <GainButton var="btn_refresh" label="立刻请回" x={116} y={160} width={170} height={62}>
        <Sprite var="refreshItemNode" x={-76} y={-2} scaleX={0.58} scaleY={0.58} />
      </GainButton>
    </Box>
  </Page>
);
