/** The zodiac's dial, and the lottery's rankings. */
import { colour } from '../../art/palette';
import { range } from '../../tables/make';
import { Rows } from './controls';
import { Box, type BoxProps, centred, Image, List, type ListProps } from './engine';
import { DarkCard, DarkRow } from './frames';
import { Caption, GoldText, LightNote, LightText } from './texts';

interface DialProps extends BoxProps {
  /** The picture of a mark on each sign. */
  mark?: string;
  /** The `compId` of the first sign; the others follow. */
  firstSign?: number;
}

/** The twelve signs in a ring of 660, "img_item1" at the top. */
export const Dial = ({ mark, firstSign, children, ...box }: DialProps) => (
  <Box width={660} height={660} {...box}>
    <Image skin="res/Image/Lottery/dial.png" width={660} height={660} />
    {range(1, 12).map(id => {
      // Twelve steps of 30 degrees, counted from the top: id 1 gives 0, id 4 a quarter turn.
      const angle = ((id - 1) * Math.PI) / 6;
      // Sine for x and minus cosine for y make the ring run clockwise, as y grows downwards: id 1
      // lands at (330, 84), id 4 at (576, 330), id 7 at (330, 576). The radius of 246 plus half a
      // sign, 56, stays inside the dial's 330.
      const at = { x: Math.round(330 + 246 * Math.sin(angle)), y: Math.round(330 - 246 * Math.cos(angle)) };
      // A `firstSign` of 10 numbers the signs 10 to 21, so other ids of the same layout must keep
      // out of that run; without it `compId` stays undefined. The mark sits at the middle of the
      // sign's upper edge, 56 being half of 112, and starts hidden.
      return (
        <Image
          name={`img_item${id}`}
          skin={`Lottery/zodiac_common_${id}.png`}
          width={112}
          height={112}
          compId={firstSign && firstSign + id - 1}
          {...centred}
          {...at}
        >
          {mark && <Image name="img_flag" skin={mark} x={56} y={4} visible={false} {...centred} />}
        </Image>
      );
    })}
    {children}
  </Box>
);

/** The lucky cat with its gold, on top of a window that begins at 160. */
export const CatCrest = () => (
  <Box x={360} y={172}>
    <Image skin="res/Image/Lottery/halo.png" y={-80} {...centred} />
    {[-118, 118].map((x, i) => (
      <Image skin="Lottery/gold.png" x={x} y={-26} scaleX={i ? -1 : 1} {...centred} />
    ))}
    <Image skin="Lottery/cat.png" y={-74} width={160} height={153} {...centred} />
  </Box>
);

/** Signs side by side. */
export const Signs = ({ repeatX = 1, repeatY = 1, size = 62, ...list }: ListProps & { size?: number }) => (
  <List
    repeatX={repeatX}
    repeatY={repeatY}
    spaceX={8}
    spaceY={8}
    width={repeatX * (size + 8) - 8}
    height={repeatY * (size + 8) - 8}
    {...list}
  >
    <Image width={size} height={size} />
  </List>
);

/**
 * As high as a row's card, so texts of different sizes share one middle line. The player's own
 * card is 84 high, which is why its texts start at y 4.
 */
const middle = { height: 76, valign: 'middle' } as const;
/**
 * Spread into the headings, the list rows and the player's own row, so a change here moves all
 * three together. The list begins at 38 and takes `height - 134`, which ends it 12 above the own
 * row: with a height of 900 it runs to 804 and the own row starts at 816. The caller has to give a
 * height above 134.
 */
const columns = {
  place: { width: 124, align: 'center' },
  name: { x: 140 },
  value: { x: 392, width: 160, align: 'right' },
} as const;

/** Headings, rows and the player's own row, 576 wide. */
export const Standings = ({ value, height = 0, ...box }: BoxProps & { value: string }) => (
  <Box width={576} height={height} {...box}>
    <LightNote text="名次" fontSize={22} {...columns.place} />
    <LightNote text="玩家" fontSize={22} {...columns.name} />
    <LightNote var="txt_valueName" text={value} fontSize={22} {...columns.value} />
    <Rows var="rankList" y={38} width={576} height={height - 134} spaceY={0}>
      <Box width={576} height={84}>
        <DarkRow width={576} height={76} />
        <Image var="img_medal" skin="Rank/rank_icon1.png" x={32} y={4} width={61} height={68} visible={false} />
        <Caption var="txt_rank" fontSize={30} color={colour.lilac} {...columns.place} {...middle} />
        <LightText var="txt_name" fontSize={26} bold {...columns.name} {...middle} />
        <GoldText var="txt_value" fontSize={28} {...columns.value} {...middle} />
      </Box>
    </Rows>
    <DarkCard kind="card_dusk_on" y={height - 84} width={576} height={84}>
      <GoldText var="txt_myRank" y={4} fontSize={26} {...columns.place} {...middle} />
      <LightText var="txt_myName" y={4} fontSize={26} bold {...columns.name} {...middle} />
      <GoldText var="txt_myValue" y={4} fontSize={28} {...columns.value} {...middle} />
    </DarkCard>
  </Box>
);
