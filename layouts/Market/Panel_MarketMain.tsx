/*
 * Lays out the market: a street with swinging lanterns and a trader, and two pages, the listings
 * and the player's own stall, that share the space above the tabs. The listings show first.
 */
import { Box, Bubble, Image, keys, living, motion, Page, Panel, PillTabs, Skeleton, springFrom, swing } from '../kit';
import { ListingsPage } from './parts/listings';
import { StallPage } from './parts/stall';

/**
 * Lantern `i` gets the id `i + 1`, so these two take 1 and 2.
 */
const lanterns = [
  { x: 190, y: 62 },
  { x: 268, y: 52 },
];
/**
 * Has to stay above the lanterns' ids; a third lantern would take 3 as well.
 */
const stamp = 3;

/**
 * In `dealing` the stamp appears within 0.1 seconds, holds until 0.9 and is gone at 1.2.
 */
const animations = [
  living('living', ...lanterns.map((_, i) => swing(i + 1, 'rotation', -6, 6, 3 + i))),
  motion('dealing', { [stamp]: { ...springFrom(2, 0.3), alpha: keys(0, 0, 0.1, 1, 0.9, 1, 1.2, 0) } }),
];

/**
 * The stamp comes last, to be drawn over both pages, and takes no clicks.
 */
export default (
  <Page title="交易所" back="btn_close" backdrop="res/Image/Market/street.jpg" animations={animations}>
    {lanterns.map((place, i) => (
      <Image compId={i + 1} skin="res/Image/Market/lantern.png" {...place} width={72} height={110} anchorX={0.5} />
    ))}
    <Panel x={480} width={240} height={290} vScrollBarSkin="" mouseEnabled={false}>
      <Skeleton url="res/DragonBones/Market/trader.sk" x={104} y={572} scaleX={0.76} scaleY={0.76} />
    </Panel>
    <Bubble textVar="greeting" side="bubble_right" x={296} y={90} width={236} height={92} />
    <Box name="TabBar" y={1200}>
      <PillTabs var="tabBottomBtn" labels="逛市场,我的出售" x={60} width={600} height={66} space={20} labelSize={28} />
    </Box>
    <ListingsPage var="center" />
    <StallPage var="mySalesView" visible={false} />
    <Image
      compId={stamp}
      skin="res/Image/Market/deal.png"
      x={440}
      y={820}
      width={400}
      height={400}
      anchorX={0.5}
      anchorY={0.5}
      alpha={0}
      mouseEnabled={false}
    />
  </Page>
);
