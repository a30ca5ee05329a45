import { Box, type BoxProps, Image } from './engine';
import { Piece } from './pieces';

/** For `seatMember`: a place in a team. */
export const TeamSeat = ({ width = 140, children, ...box }: BoxProps) => {
  const inner = { width: width * 0.84, height: width * 0.84 };
  return (
    <Box width={width} height={width} {...box}>
      <Image skin="Team/emptySeat.png" width={width} height={width} />
      <Box name="memImg" x={width * 0.08} y={width * 0.08}>
        <Image name="roleImg" {...inner}>
          <Piece kind="avatar_back" {...inner} renderType="mask" />
        </Image>
      </Box>
      <Piece name="headBg" kind="avatar" width={width} height={width} />
      <Image name="capImg" skin="Team/captain.png" x={-18} y={-14} width={76} height={56} />
      {children}
    </Box>
  );
};
