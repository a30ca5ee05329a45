/*
 * Supplies the lettering, head holder and empty notice shared by the red envelope windows. Each
 * piece sets its defaults first and spreads the caller's props after them, so a caller can
 * override colour, alignment or visibility.
 */
import { Box, type BoxProps, Caption, Image, type LabelProps, Text } from '../../kit';

export const gilt = '#ffeeb8';

/** Gold letters on red paper. */
export const Gilt = (props: LabelProps) => (
  <Caption color={gilt} strokeColor="#9c1028" align="center" valign="middle" {...props} />
);

/** Dark red letters on cream. */
export const Ink = (props: LabelProps) => <Text color="#8a2a22" valign="middle" {...props} />;

/** Where the view puts a `PlayerHeadItem`. */
export const HeadBox = ({ size, ...box }: BoxProps & { size: number }) => (
  <Box name="headBox" width={88} height={88} scaleX={size / 88} scaleY={size / 88} {...box} />
);

/**
 * Hidden unless the caller passes visible, so the view must show it when its list is empty.
 * Picture and text are both centred on x 300.
 */
export const NoEnvelopes = ({ text, ...box }: BoxProps & { text: string }) => (
  <Box width={600} height={290} visible={false} {...box}>
    <Image skin="RedEnvelope/luckyCat.png" x={180} width={240} height={230} />
    <Ink text={text} y={244} width={600} align="center" />
  </Box>
);
