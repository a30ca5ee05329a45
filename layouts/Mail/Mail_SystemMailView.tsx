/*
 * Lays out the mailbox screen: a clerk at a post office counter, a scrolling list of letters on a
 * dark card, and two buttons that act on many letters at once. One table places the winged letters
 * and also feeds their animation, so the two stay in agreement.
 */
import {
  Box,
  Bubble,
  Caption,
  DarkCard,
  GainButton,
  Image,
  LightNote,
  living,
  MailItem,
  Page,
  QuietButton,
  Rows,
  Skeleton,
  swing,
} from '../kit';

/** Letters with wings, on their way to the pigeonholes. */
const fliers = [
  { compId: 1, x: 404, y: 140, width: 96, height: 60 },
  { compId: 2, x: 668, y: 206, width: 77, height: 48 },
];
/**
 * A flier swings 8 units to either side of its own `y`: the first between 132 and 148. The index
 * changes the last argument, 4 and 3 for the first, 5 and 4 for the second, so the pair don't move
 * in step.
 */
const flutter = fliers.flatMap(({ compId, y }, i) => [
  swing(compId, 'y', y - 8, y + 8, 4 + i),
  swing(compId, 'rotation', -12, 6, 3 + i),
]);

/**
 * The counter comes after the clerk, so it covers the part of the figure behind it.
 */
export default (
  <Page
    title="邮件"
    back="btnReturn"
    hud="none"
    backdrop="res/Image/Mail/postOffice.jpg"
    animations={[living('living', ...flutter)]}
  >
    {fliers.map(flier => (
      <Image skin="Mail/flier.png" anchorX={0.5} anchorY={0.5} {...flier} />
    ))}
    <Skeleton url="res/DragonBones/Mail/clerk.sk" x={532} y={742} />
    <Bubble textVar="greeting" side="bubble_right" x={196} y={196} width={250} height={108} />
    <Image skin="res/Image/Mail/counter.png" y={250} width={720} height={250} />
    <Caption var="numTxt" x={336} y={448} width={110} height={40} align="center" valign="middle" />

    <DarkCard x={20} y={496} width={680} height={650}>
      <Rows var="mailList" x={20} y={16} width={640} height={618} spaceY={8}>
        <MailItem />
      </Rows>
      <Box var="empty" x={180} y={170}>
        <Image skin="Mail/emptyTray.png" width={320} height={220} />
        <LightNote text="信箱空空的，猫都睡着了" y={236} width={320} align="center" fontSize={24} />
      </Box>
    </DarkCard>
    <QuietButton var="btnDelMailsAllreadyRead" label="删除已读" x={64} y={1172} width={270} height={80} />
    <GainButton var="btnGetAllAttachment" label="一键领取" x={386} y={1172} width={270} height={80} />
  </Page>
);
