import { Avatar, Box, Caption, centredText, DarkRow, LightNote, LightText, Mask, Piece, Rows } from '../kit';
import { GuestBanner, GuestHeads, Messages, Speech } from '../kit/live';
import { audience, gold, Host, SoloPage, spotlights } from '../kit/shows';

const lights = spotlights([70, 150, -18], [650, 150, 18]);
const fans = audience(1030);

const Guests = () => (
  <Box var="audienceContainer" visible={false}>
    <Mask var="audienceTouchMask" />
    <Box var="audienceSheet" y={620} width={720} height={660} solid>
      <Piece kind="window_dark" width={720} height={700} />
      <Caption
        text="现场观众"
        y={12}
        width={720}
        height={56}
        fontSize={36}
        stroke={6}
        strokeColor="#4c22b8"
        {...centredText}
      />
      <Rows var="audienceList" x={28} y={96} width={664} height={556} spaceY={8}>
        <DarkRow width={664} height={92}>
          <Caption var="rankTxt" x={8} width={64} height={92} fontSize={32} {...centredText} {...gold} />
          <Avatar pictureVar="headImg" ring="avatar_rose" x={76} y={7} width={78} />
          <LightText var="nameTxt" x={170} y={16} width={290} fontSize={26} bold />
          <LightNote var="lvTxt" x={170} y={54} />
          <LightText
            var="contributeTxt"
            x={470}
            width={170}
            height={92}
            align="right"
            valign="middle"
            color="#ffb3d6"
          />
        </DarkRow>
      </Rows>
    </Box>
  </Box>
);

export default (
  <SoloPage
    backdrop="res/Image/WebCastActivity/fansStage.jpg"
    motions={[...lights.motions, ...fans.motions]}
    rules={{ x: 484, y: 984 }}
    giveY={930}
    comboY={770}
    above={<Guests />}
    scene={lights.nodes}
  >
    <Host var="roleSk" x={360} y={930} size={2.3} />
    {fans.nodes}
    <Box y={-210}>
      <Speech textVar="bubbleText" x={284} y={750} width={264} />
    </Box>
    <GuestBanner y={896} />
    <Messages x={10} y={964} width={460} height={186} />
    <GuestHeads x={484} y={1094} />
  </SoloPage>
);
