/*
 * Draws a talent's badge for both the tree and the learning popup, with the caller's props going
 * to the outer box.
 */
import { Box, type BoxProps, GoldText, Image, LightText, Piece } from '../../kit';

/**
 * The current level ends at 40 + 30 = 70 and txt_level starts at 71, so the two read as one text
 * however many digits come first.
 */
const level = { y: 108, height: 28, valign: 'middle', fontSize: 22 } as const;

/** What `showTalent` fills. */
export const TalentBadge = (box: BoxProps) => (
  <Box width={151} height={176} {...box}>
    <Box name="iconContainer">
      <Image skin="Talent/setting.png" width={151} height={140} />
      <Image name="img_talentIcon" x={27} y={17} width={97} height={97} />
    </Box>
    <Piece kind="lock" name="img_lock" x={100} y={6} width={44} height={44} />
    <Image skin="Talent/plate.png" y={106} width={151} height={70} />
    <GoldText name="txt_curLevel" x={40} width={30} align="right" {...level} />
    <LightText name="txt_level" x={71} width={44} {...level} />
    <LightText name="txt_name" y={138} width={151} height={36} align="center" valign="middle" bold />
  </Box>
);
