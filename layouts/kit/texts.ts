import { colour, deep, gloss } from '../../art/palette';
import { Box, Label, type LabelProps, type SpriteProps } from './engine';
import type { LayoutNode } from './jsx-runtime';
import { Piece, type Tone } from './pieces';

export const onPaper = { color: colour.ink, fontSize: 24 };
/** Plain text, dark on paper. */
export const Text = (props: LabelProps): LayoutNode => Label({ ...onPaper, ...props });
/** Quieter text for explanations. */
export const Note = (props: LabelProps): LayoutNode =>
  Label({ ...onPaper, color: colour.soft, fontSize: 20, leading: 6, ...props });
/** Plain text on a dark card. */
export const LightText = (props: LabelProps): LayoutNode => Text({ color: colour.white, ...props });
/** Quieter text on a dark card. */
export const LightNote = (props: LabelProps): LayoutNode => Note({ color: colour.lilac, ...props });
/** The rim that keeps white text readable on something glossy. */
export const rim = (tone: Tone) => deep(gloss[tone][2], 0.35);
/** White with a rim: readable on any picture. */
export const Caption = (props: LabelProps): LayoutNode =>
  Label({ color: '#ffffff', fontSize: 24, bold: true, stroke: 4, strokeColor: '#5a2fc0', ...props });

export interface TitleProps extends SpriteProps {
  text?: string;
  textVar?: string;
  fontSize?: number;
}
/** A headline between two diamonds. */
export const Title = ({ text = '', textVar, fontSize = 26, width = 420, ...box }: TitleProps): LayoutNode =>
  Box({
    width,
    height: 46,
    ...box,
    children: [
      Piece({ kind: 'title', width, height: 46 }),
      Label({
        ...onPaper,
        var: textVar,
        text,
        width,
        height: 46,
        fontSize,
        bold: true,
        align: 'center',
        valign: 'middle',
      }),
    ],
  });

/** The heading of a part of a page. */
export const Section = ({ text = '', textVar, fontSize = 24, width = 600, ...box }: TitleProps): LayoutNode =>
  Box({
    width,
    height: 36,
    ...box,
    children: [
      Piece({ kind: 'section', width, height: 36 }),
      Label({
        ...onPaper,
        var: textVar,
        text,
        x: 18,
        width: width - 18,
        height: 34,
        fontSize,
        bold: true,
        valign: 'middle',
      }),
    ],
  });

/** A number that matters, on a dark card. */
export const GoldText = (props: LabelProps): LayoutNode => Text({ color: gloss.gold[0], bold: true, ...props });
