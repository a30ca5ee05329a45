import { colour } from '../../art/palette';
import { Box, Caption, centredText, Image, LightText, Piece, SmallButton } from '../kit';
import { Messages } from '../kit/live';
import { audience, gold, Host, ShowPage, scenery, spotlights } from '../kit/shows';

const lights = spotlights([40, 170, -14], [680, 170, 14], [360, 120, 0]);
const fans = audience(1050);

/** For `HotBattleLayer`. */
const Member = ({ number }: { number: number }) => (
  <Box var={`teamPart${number}`} x={360 * (number - 1)} y={100} width={360} height={850}>
    <Box name="effectLayer" alpha={0.85} {...scenery} />
    <Box name="skLayer">
      <Host name="roleSk" x={180} y={760} size={2.1} />
    </Box>
    <Box name="comboView" x={-24} y={620} scaleX={0.8} scaleY={0.8} {...scenery} />
    <Image name="nameBg1" skin={`WebCastActivity/name${number}.png`} x={60} y={780} width={240} height={52} />
    <Box name="nameBg2" visible={false}>
      <Image skin={`WebCastActivity/name${number}.png`} x={60} y={780} width={240} height={52} />
      <Piece kind="glow" x={70} y={690} width={220} height={100} />
    </Box>
    <Caption
      name="roleName"
      x={80}
      y={780}
      width={200}
      height={50}
      fontSize={26}
      strokeColor={colour.night}
      {...centredText}
    />
    <SmallButton name="enterLiveBtn" tone="gold" label="进入直播间" x={90} y={716} width={180} visible={false} />
  </Box>
);

/** Keeps the second place on the stage for a partner. */
const Vacancy = () => (
  <Box var="vacancy" x={360} y={100} width={360} {...scenery}>
    <Image
      skin="res/Image/WebCastActivity/partnerWanted.png"
      x={180}
      y={766}
      width={300}
      height={600}
      anchorX={0.5}
      anchorY={1}
    />
    <Image skin="WebCastActivity/name2.png" x={60} y={780} width={240} height={52} />
    <Caption text="搭档虚位以待" x={80} y={780} width={200} height={50} strokeColor={colour.night} {...centredText} />
  </Box>
);

const totals = { y: 52, fontSize: 24, leading: 18, bold: true };

const Earnings = () => (
  <Box x={480} y={1010}>
    <Piece kind="card_dusk" width={230} height={144} />
    <Caption text="本场收益" y={12} width={230} align="center" {...gold} />
    <Image skin="WebCast/jiangyan.png" x={12} y={47} width={34} height={34} />
    <Image skin="Common/token_goldcoin.png" x={12} y={90} width={34} height={34} />
    <LightText var="infoName" text={'经验\n金币'} x={52} color={colour.lilac} {...totals} />
    <LightText var="infoValue" x={104} width={114} align="right" {...totals} />
  </Box>
);

export default (
  <ShowPage
    backdrop="res/Image/WebCast/Live25.png"
    motions={[...lights.motions, ...fans.motions]}
    forOwner={<Earnings />}
  >
    {lights.nodes}
    <Image skin="WebCastActivity/hotMoment.png" x={606} y={146} anchorX={0.5} anchorY={0.5} />
    {fans.nodes}
    <Vacancy />
    <Member number={1} />
    <Member number={2} />
    <Messages x={10} y={964} width={460} height={186} />
  </ShowPage>
);
