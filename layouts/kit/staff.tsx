/** A card, as the company's and the training's screens show her. */
import { Box, Image, type LabelProps, type SpriteProps } from './engine';
import { Piece } from './pieces';
import { GoldText, LightNote, LightText } from './texts';

interface FaceProps extends SpriteProps {
  frame?: string;
  head?: string;
}
/** Her head in the frame of her quality. */
export const Face = ({ frame = 'imgBase', head = 'imgHead', width = 112, ...box }: FaceProps) => (
  <Box width={width} height={width} {...box}>
    <Image var={frame} width={width} height={width} />
    <Image var={head} x={width * 0.07} y={width * 0.07} width={width * 0.86} height={width * 0.86} />
    <Image var="imgQuality" x={-6} y={-6} />
  </Box>
);

/** Shows only what lies within it: the upper half of a figure behind a desk. */
export const Cutout = ({ children, ...box }: SpriteProps) => (
  <Box mouseEnabled={false} {...box}>
    {children}
    <Piece kind="mask" width={box.width} height={box.height} renderType="mask" />
  </Box>
);

export const PostTag = (box: SpriteProps) => (
  <Box width={112} height={32} {...box}>
    <Piece kind="pill_night" var="imgPostBg" width={112} height={32} />
    <GoldText var="textJob" width={112} height={32} align="center" valign="middle" fontSize={20} />
  </Box>
);

export const CardName = (label: LabelProps) => <LightText height={36} valign="middle" fontSize={28} bold {...label} />;

interface FactProps extends SpriteProps {
  label: string;
  labelVar?: string;
  valueVar: string;
}
/** A number behind its name. */
export const Fact = ({ label, labelVar, valueVar, width = 220, ...box }: FactProps) => {
  const line = { height: 30, valign: 'middle' } as const;
  const nameWidth = label.length * 22 + (label.endsWith('：') ? 0 : 10);
  return (
    <Box width={width} height={30} {...box}>
      <LightNote var={labelVar} text={label} width={nameWidth} fontSize={22} {...line} />
      <GoldText var={valueVar} x={nameWidth} width={width - nameWidth} {...line} />
    </Box>
  );
};
