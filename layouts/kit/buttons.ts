import { Box, Button, type ButtonProps, Image } from './engine';
import type { LayoutNode } from './jsx-runtime';
import { Piece, skin, type Tone } from './pieces';
import { RedDot } from './signs';
import { Caption, rim } from './texts';

interface MainButtonProps extends ButtonProps {
  tone?: Tone;
  /** Name of the red dot on its corner; the screen shows and hides it. */
  dot?: string;
}
const toned =
  (usual: Tone, wide = 230, high = 70) =>
  ({ tone = usual, dot, width = wide, height = high, children, ...props }: MainButtonProps): LayoutNode =>
    Button({
      ...skin(`btn_${tone}`),
      width,
      height,
      labelSize: Math.round(height * 0.42),
      labelColors: '#ffffff',
      labelStroke: Math.max(3, Math.round(height * 0.06)),
      labelStrokeColor: rim(tone),
      ...props,
      children: dot ? [children, RedDot({ var: dot, x: width - 22, y: -4 })] : children,
    });
/** Go ahead: the one main action of a screen, if it can be taken now. */
export const MainButton = toned('rose');
/** Collect, buy, gain. */
export const GainButton = toned('gold');
/** Anything else that one may do. */
export const OtherButton = toned('sky');
/** Not now, cancel; also what parts, deletes or throws out. */
export const QuietButton = toned('lilac');
/** Small, for rows of lists. */
export const SmallButton = toned('rose', 132, 56);

interface RoundButtonProps extends ButtonProps {
  kind?: 'close' | 'back' | 'left' | 'right' | 'plus' | 'minus' | 'help';
}
export const RoundButton = ({ kind = 'close', ...props }: RoundButtonProps): LayoutNode =>
  Button({ ...skin(`btn_${kind}`), width: 64, height: 68, clickSoundType: kind === 'close' ? 3 : 1, ...props });

/** An icon to tap, with its name below: entries beside a scene. */
export const IconButton = ({
  icon,
  label = '',
  dot,
  width = 88,
  height = 100,
  ...props
}: ButtonProps & { icon: string; dot?: string }): LayoutNode =>
  Box({
    width,
    height,
    solid: true,
    ...props,
    children: [
      Piece({ kind: 'avatar_back', width: width - 8, height: width - 8, x: 4 }),
      Image({ skin: icon, x: width * 0.18, y: width * 0.14, width: width * 0.64, height: width * 0.64 }),
      Caption({ text: label, y: height - 30, width, align: 'center', fontSize: 21 }),
      dot && RedDot({ var: dot, x: width - 24, y: -2 }),
    ],
  });
