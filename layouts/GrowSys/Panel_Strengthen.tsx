/*
 * Shows how the player's popularity compares with the recommended one, and lists ways to improve.
 * A large grade and the two numbers stand at the top; strengList below repeats one template row
 * with an icon, a tick, a description, progress and a button to go there. The figure is drawn
 * first, so the dark card covers whatever of it reaches below 456.
 */
import {
  Box,
  Caption,
  DarkCard,
  GoldText,
  Image,
  LightText,
  Note,
  Page,
  Piece,
  Rows,
  Skeleton,
  SmallButton,
  Text,
} from '../kit';

/**
 * Both numbers are right-aligned to 160 + 188 = 348, so their digits line up for comparison. A row
 * takes 112 + 8 = 120, so 772 shows six whole rows and part of a seventh.
 */
export default (
  <Page title="我要变强" back="closeButton" hud="none" backdrop="res/Image/Strengthen/studio.jpg">
    <Skeleton url="res/DragonBones/Strengthen/coach.sk" x={540} y={756} />
    <Caption
      var="evaNumText"
      x={122}
      y={150}
      width={160}
      height={140}
      align="center"
      valign="middle"
      fontSize={104}
      stroke={9}
      strokeColor="#b8560c"
    />
    <Note text="我的人气" x={56} y={336} height={36} valign="middle" fontSize={22} />
    <Text
      var="myPowerNumText"
      x={160}
      y={336}
      width={188}
      height={36}
      align="right"
      valign="middle"
      fontSize={32}
      color="#d42f78"
      bold
    />
    <Note text="推荐人气" x={56} y={378} height={36} valign="middle" fontSize={22} />
    <Text
      var="sugPowerNumText"
      x={160}
      y={378}
      width={188}
      height={36}
      align="right"
      valign="middle"
      fontSize={28}
      bold
    />

    <DarkCard x={16} y={456} width={688} height={808}>
      <Rows var="strengList" x={20} y={18} width={648} height={772} spaceY={8}>
        <Box width={648} height={112}>
          <Image skin="Strengthen/row.png" width={648} height={112} />
          <Image name="icon" x={16} y={12} width={88} height={88} />
          <Piece kind="tick" name="metMark" x={76} y={68} width={36} height={36} />
          <LightText name="desText" x={124} y={20} width={370} fontSize={26} bold />
          <GoldText name="progressText" x={124} y={64} width={370} fontSize={22} />
          <SmallButton name="goButton" label="前往" x={498} y={26} height={60} />
        </Box>
      </Rows>
    </DarkCard>
  </Page>
);
