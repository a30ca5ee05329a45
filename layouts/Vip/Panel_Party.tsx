/*
 * Lays out the party page: swinging lights and a mirror ball above, a counter and a countdown at
 * the left, and the lists over a lower picture. The swings reach their images through compId, so
 * both sides must keep the same numbers.
 */
import { Countdown, Image, living, Page, Skeleton, swing } from '../kit';
import { PartyCounter, PartyLists } from '../kit/party';

/**
 * Ids 1 and 2 answer to the first two swings of the page; 3 is taken by the mirror ball.
 */
const lights = [
  { compId: 1, x: 420 },
  { compId: 2, x: 680 },
];

export default (
  <Page
    title="派对"
    back="closeBtn"
    backdrop="res/Image/Party/soulmate_bg50.jpg"
    animations={[
      living(
        'living',
        swing(1, 'rotation', -30, 24, 3),
        swing(2, 'rotation', 36, -10, 2),
        swing(3, 'rotation', -5, 5, 4),
      ),
    ]}
  >
    {lights.map(light => (
      <Image skin="Party/searchlight.png" y={60} anchorX={0.5} alpha={0.6} {...light} />
    ))}
    <Image compId={3} skin="Party/mirrorBall.png" x={672} y={50} anchorX={0.5} />
    <Skeleton url="res/DragonBones/Party/discJockey.sk" x={536} y={734} />
    <Image skin="res/Image/Party/server_txt_kfkh.png" x={14} y={126} />
    <PartyCounter x={56} y={262} />
    <Countdown textVar="timeTxt" x={44} y={362} />
    <Image skin="res/Image/Party/server_bg_under.jpg" y={420} width={720} height={860} />
    <PartyLists x={40} y={484} height={786} />
  </Page>
);
