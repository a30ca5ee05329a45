import { Box, type ListProps, RichText, Rows } from '../../kit';

/** Lines of a chronicle on a dark ground, for `GuildRecordRender`. */
export const Records = ({ width = 640, ...list }: ListProps) => (
  <Rows width={width} spaceY={0} {...list}>
    <Box width={width} height={38}>
      <RichText name="recordMsg" y={4} fontSize={24} wordWrap={false} />
    </Box>
  </Rows>
);
