/*
 * Lays out a seat as stacked pictures whose sizes and offsets all derive from one width.
 * `MemberSeat` passes its level, offline sign and extra children into `TeamSeat`, which puts them
 * after its own pictures.
 */
import { Box, type BoxProps, Image } from './engine';
import { Piece } from './pieces';
import { gold } from './shows';
import { Caption } from './texts';

/** For `seatMember`: a place in a team. */
export const TeamSeat = ({ width = 140, children, ...box }: BoxProps) => {
  // Capped at 1 from a width of 110 up; at 88 it is 0.8, so the captain's sign shrinks from 76 ×
  // 56 to 60.8 × 44.8.
  const sign = Math.min(1, width / 110);
  // With the 0.08 offset of `memImg`, 0.84 leaves an equal margin on the far side.
  const inner = { width: width * 0.84, height: width * 0.84 };
  return (
    <Box width={width} height={width} {...box}>
      <Image skin="Team/emptySeat.png" width={width} height={width} />
      <Box name="memImg" x={width * 0.08} y={width * 0.08}>
        <Image name="roleImg" {...inner} round />
      </Box>
      <Piece name="headBg" kind="avatar" width={width} height={width} />
      <Image
        name="capImg"
        skin="Team/captain.png"
        x={-18 * sign}
        y={sign < 1 ? -24 * sign : -14}
        width={76 * sign}
        height={56 * sign}
      />
      {children}
    </Box>
  );
};

/** For `showMember`: a seat of the player's own team. */
export const MemberSeat = ({ width = 140, children, ...box }: BoxProps) => {
  // Keep this equal to the scale in `TeamSeat`, or the two signs shrink at different rates.
  const sign = Math.min(1, width / 110);
  // A width of 88 gives 20.8, rounded to 21; a width of 55 gives 13, raised to 16.
  const fontSize = Math.max(16, Math.round(26 * sign));
  // Juts out 20 × `sign` past the right edge: at 140 it spans 88 to 160.
  const offline = { x: width - 52 * sign, y: -2, width: 72 * sign, height: 32 * sign };
  return (
    <TeamSeat width={width} {...box}>
      <Caption name="vipLevel" x={width * 0.1} y={width - fontSize} anchorX={0.5} fontSize={fontSize} {...gold} />
      <Image name="leaveImg" skin="Team/offline.png" {...offline} visible={false} />
      {children}
    </TeamSeat>
  );
};
