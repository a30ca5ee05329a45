/*
 * Gives a chat its drawers and the button for faces, all measured from the bar's upper edge. A
 * drawer starts hidden and its mask ends at the bar, which therefore stays in reach. Its box
 * begins at 0, so children count y from the top of the screen.
 */
import { Box, Button, Image, List, Piece, Section, type SpriteProps } from '../../kit';

/** Where the bar with the input begins. */
export const barTop = 1168;

/** A drawer that stands on that bar. A tap on its mask closes it. */
export const Drawer = ({
  title,
  mask,
  height,
  children,
  ...box
}: SpriteProps & { title: string; mask: SpriteProps; height: number }) => (
  <Box width={720} height={barTop} visible={false} overlaps {...box}>
    <Piece kind="mask" {...mask} width={720} height={barTop} alpha={0.35} solid />
    <Image skin="Chat/drawer.png" sizeGrid="44,44,4,44" y={barTop - height} width={720} height={height} solid />
    <Section text={title} x={30} y={barTop - height + 20} width={660} />
    {children}
  </Box>
);

/**
 * Seven cells of 94 fill the width of 658; the buttons get their pictures later.
 */
export const Faces = ({ panel, list }: { panel: string; list: string }) => (
  <Drawer var={panel} title="表情" mask={{ var: 'faceMskImg' }} height={470}>
    <List var={list} x={31} y={barTop - 404} width={658} height={400} repeatX={7} vScrollBarSkin="">
      <Box width={94} height={80}>
        <Button name="FaceBtn" x={15} y={8} width={64} height={64} />
      </Box>
    </List>
  </Drawer>
);

/**
 * Here y counts from the bar's own box, not from the screen.
 */
export const FaceButton = ({ x }: { x: number }) => (
  <Button var="btnFace" skin="Chat/faces.png" x={x} y={20} width={68} height={70} />
);
