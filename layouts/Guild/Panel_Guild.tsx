/*
 * Assembles the guild page from its parts: the hall, the list of guilds, and GuildInfoView, which
 * starts hidden and holds the tabbed pages. The storehouse, activities and requests come after the
 * tabs, so they are drawn above them.
 */
import { Box, living, motion, Page, Piece, PillTabs, RedDot, springFrom, swing } from '../kit';
import { ActivitiesPage } from './pages/activities';
import { GuildListPage } from './pages/guildList';
import { banner, crest, Hall, OwnBanner, ownScale, self } from './pages/hall';
import { InfoPage } from './pages/info';
import { MembersPage } from './pages/members';
import { RequestsPanel } from './pages/requests';
import { StorehousePage } from './pages/storehouse';

/** In the order of the tabs. */
const marks = ['detailRedIcon', 'redIcon', 'storeRedIcon', 'festivalRedIcon'];

/**
 * Starts at ownScale, so the figure stretches by 1.2 percent from its resting size.
 */
const breathing = swing(self, 'scaleY', ownScale, ownScale * 1.012, 3);

/**
 * The banner drops from a tenth of its height to full in 0.5, overshooting slightly. It changes
 * scaleY while the swing changes skewX, so both can run on the banner together.
 */
const unfurl = motion('unfurl', {
  [banner]: {
    scaleY: [
      [0, 0.1, 'backOut'],
      [0.5, 1],
    ],
  },
  [crest]: springFrom(0, 0.4, 0.3),
});

export default (
  <Page
    title="公会"
    back="btn_close"
    backdrop="res/Image/Guild/hall.jpg"
    animations={[living('living', swing(banner, 'skewX', -1.2, 1.2, 3), breathing), unfurl]}
  >
    <Hall />
    <GuildListPage />
    <Box var="GuildInfoView" visible={false} mouseThrough>
      <OwnBanner />
      <InfoPage />
      <MembersPage />
      <Piece kind="card_night" x={-20} y={1184} width={760} height={120} />
      <PillTabs var="btnTab" labels="公会大厅,成员,仓库,活动" x={16} y={1200} width={688} height={66} labelSize={26} />
      {marks.map((mark, tab) => (
        <RedDot var={mark} x={158 + tab * 174} y={1192} />
      ))}
      <StorehousePage />
      <ActivitiesPage />
      <RequestsPanel />
    </Box>
  </Page>
);
