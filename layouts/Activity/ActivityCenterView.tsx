/*
 * Lays out the activity centre: a strip of activities to choose from, and below it the space for
 * the chosen one. That space has two alternatives, a banner with a list of conditions and awards,
 * or a notice that sends the player to the main screen. Both start hidden, so nothing shows below
 * the strip until one is made visible.
 */
import { colour, gloss } from '../../art/palette';
import {
  AwardRow,
  Box,
  Button,
  Caption,
  DarkCard,
  Image,
  LightText,
  List,
  Page,
  Piece,
  RedDot,
  RichText,
  Rows,
  SmallButton,
  skin,
} from '../kit';

/**
 * Shared by both buttons and both labels of a card, which therefore lie on the same spot. It ends
 * at x 640, leaving 20 to the card's edge.
 */
const action = { x: 484, y: 78, width: 156, height: 62 };
/**
 * Hidden at first, so of the four only btnGet shows until the state of the entry is known. The
 * const assertion keeps the alignments as exact words instead of plain strings.
 */
const verdict = { ...action, align: 'center', valign: 'middle', bold: true, visible: false } as const;

export default (
  <Page title="活动中心" back="btnReturn" backdrop="res/Image/Charge/event_bg_czlb.png">
    <List var="actList" x={12} y={98} width={696} height={146} repeatY={1} spaceX={8} hScrollBarSkin="">
      <Box width={146} height={146}>
        <Button var="btnSelect" {...skin('card_night')} selectedSkin="Common/card_dusk_on.png" width={146} height={146}>
          <Image var="imgIcon" x={31} y={12} width={84} height={84} />
          <Caption var="txtName" y={100} width={146} align="center" />
        </Button>
      </Box>
    </List>
    <Box var="actBox0" x={30} y={262} visible={false}>
      <Image name="img" width={660} height={300} />
      <Piece kind="money" x={16} y={240} width={350} height={44} />
      <LightText
        name="txtRestTime"
        x={16}
        y={240}
        width={350}
        height={44}
        align="center"
        valign="middle"
        fontSize={22}
        color={gloss.gold[0]}
      />
      <Rows var="itemList" y={318} width={660} height={690}>
        <DarkCard width={660} height={206}>
          <Piece kind="star_on" x={20} y={22} width={32} height={32} />
          <RichText var="txtCondition" x={62} y={24} width={560} height={34} />
          <AwardRow var="awardList" x={22} y={72} width={440} cellSize={112} />
          <SmallButton {...action} var="btnGet" tone="gold" label="领取">
            <RedDot x={134} y={-6} visible />
          </SmallButton>
          <SmallButton {...action} var="btnGo" label="前往" visible={false} />
          <LightText {...verdict} var="labelGot" text="已领取" color={gloss.mint[0]} />
          <LightText {...verdict} var="labelNotStart" text="未开始" color={colour.lilac} />
        </DarkCard>
      </Rows>
    </Box>
    <Box var="noPage" y={520} visible={false}>
      <Piece kind="rays" x={160} width={400} height={400} alpha={0.5} />
      <Image skin="Activity/hoard_2.png" x={260} y={100} width={200} height={200} />
      <LightText text="这项活动请从主界面进入" y={380} width={720} align="center" fontSize={28} />
    </Box>
  </Page>
);
