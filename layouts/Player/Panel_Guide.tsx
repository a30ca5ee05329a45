/*
 * Builds the overlay of a guided step: dark shades, a highlight frame, seven speech boxes and a
 * finger, under a click area as large as the stage. The speeches, the highlight, the finger and
 * the two faint half-screen shades start hidden. At first mDown alone darkens the whole stage,
 * because the other three shades of its group have no area until they are resized.
 */
import { colour } from '../../art/palette';
import { Box, Image, Label, RichText, type SpriteProps, View } from '../kit';

const stage = { width: 720, height: 1280 } as const;
const bubble = { width: 490, height: 220 } as const;
/**
 * Shared by the plain and the rich text, so the words are found under the same name in any speech
 * box.
 */
const words = { name: 'txtContent', y: 36, width: 392, height: 148, fontSize: 28, leading: 10 } as const;
const portrait = { name: 'img', y: -250, width: 320, height: 640 } as const;

interface SpeechProps {
  /**
   * Becomes the suffix of the box's name: 3 gives boxContent3. Two speeches with the same number
   * would share a name.
   */
  templet: number;
  /** Where the portrait rests within its box; the box lies so that it stands at the edge of the screen. */
  rest: number;
  tone?: 'rose' | 'gold';
  rich?: boolean;
  /** The player speaks, whose figure the view puts in. */
  own?: boolean;
}

/**
 * The sign of rest decides the side, and with it the bubble's anchor, its flip and the text's
 * inset. The portrait and the player's own box are both named img, so either is found the same
 * way.
 */
function Speech({ templet, rest, tone = 'rose', rich, own }: SpeechProps) {
  const isLeft = rest < 0;
  // Cancels rest out, so the portrait lands at -40 or 440 on the stage. For rest -176, x is 136,
  // and 136 - 176 is -40; for 535, x is -95, which gives 440. Being 320 wide, the portrait
  // overhangs the 720 stage by 40 on either side.
  const x = (isLeft ? -40 : 440) - rest;
  // The capital letter matters: JSX reads a lower-case tag as a built-in element, not as this
  // variable.
  const Words = rich ? RichText : Label;
  // Subtracting x pins the bubble to the stage: its left edge at 215 for a left speaker, its right
  // edge at 505 for a right one. A flipped picture is also moved by its full width of 490, so it
  // still fills the bubble.
  return (
    <Box name={`boxContent${templet}`} x={x} y={860} mouseEnabled={false} visible={false} overlaps>
      {own ? (
        <Box name="img" x={rest} y={-250} pivotX={188} pivotY={560} />
      ) : (
        <Image {...portrait} skin="res/Image/Opera/hero28.png" x={rest} />
      )}
      <Box name="content" x={(isLeft ? 215 : 505) - x} y={-110} anchorX={isLeft ? 0 : 1} {...bubble}>
        <Image skin={`Guide/speech_${tone}.png`} x={isLeft ? 0 : bubble.width} scaleX={isLeft ? 1 : -1} {...bubble} />
        <Words {...words} x={isLeft ? 64 : 34} color={colour.ink} valign="middle" wordWrap />
        <Label name="goOn" text="点击继续" x={isLeft ? 316 : 94} y={172} fontSize={20} color={colour.soft} />
      </Box>
    </Box>
  );
}

/**
 * Centred on (100, 100), the pivot of the finger box, so the rings surround whatever point the
 * finger is placed at.
 */
const Ring = ({ name, skin }: { name: string; skin: string }) => (
  <Image var={name} skin={skin} x={100} y={100} anchorX={0.5} anchorY={0.5} />
);

/** A picture of its own, dark up to its very edge: no light falls through where two meet. */
const Shade = (props: SpriteProps) => (
  <Image skin="res/Image/Guide/shade.png" alpha={0.7} solid {...stage} {...props} />
);

export default (
  <View {...stage} mouseThrough>
    <Box var="m" {...stage} mouseThrough>
      <Shade var="mUp" height={0} />
      <Shade var="mDown" />
      <Shade var="mLeft" width={0} height={0} />
      <Shade var="mRight" width={0} height={0} />
    </Box>
    <Shade var="m1" height={640} alpha={0.1} visible={false} />
    <Shade var="m2" y={640} height={640} alpha={0.1} visible={false} />
    <Image var="highlight" skin="Guide/highlight.png" sizeGrid="30,30,30,30" mouseEnabled={false} visible={false} />
    <Speech templet={0} rest={-176} />
    <Speech templet={1} rest={170} own />
    <Speech templet={2} rest={-176} rich />
    <Speech templet={3} rest={535} rich />
    <Speech templet={4} rest={-176} tone="gold" />
    <Speech templet={5} rest={531} tone="gold" />
    <Speech templet={6} rest={535} />
    <Box var="finger" width={200} height={200} pivotX={100} pivotY={100} mouseEnabled={false} visible={false} overlaps>
      <Ring name="fbg0" skin="Guide/ring_outer.png" />
      <Ring name="fbg1" skin="Guide/ring_inner.png" />
    </Box>
    <Box var="clickArea" {...stage} />
  </View>
);
