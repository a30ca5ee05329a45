/*
 * Lays out the purses along the top of the screen. Purse works out the room for its amount from
 * its width, its icon and, if there is one, the plus button.
 */
import { colour } from '../../art/palette';
import { Box, Button, Image, Label, Piece, View } from '../kit';

/**
 * The number becomes part of the name, as in MoneyItem3, by which a purse is found.
 */
interface PurseProps {
  number: number;
  icon: string;
  x: number;
  width: number;
  /**
   * Gives the icon a var of its own; left out, the icon has none.
   */
  iconVar?: string;
  /** Name of the button that leads to more; the whole purse answers. */
  plus?: string;
}

/**
 * Half of a purse's height of 78.
 */
const middle = 39;
const iconSize = 38;
const plusSize = 36;

const Purse = ({ number, icon, x, width, iconVar, plus }: PurseProps) => {
  const from = iconSize + 2;
  // With a plus and a width of 152, 152 - 40 - 36 leaves 76; without one, 128 - 40 - 8 leaves 80.
  // The amount is centred in that room.
  const room = width - from - (plus ? plusSize : 8);
  return (
    <Box name={`MoneyItem${number}`} x={x} width={width} height={78}>
      <Piece kind="money" x={14} y={middle - 18} width={width - 20} height={36} />
      <Image
        var={iconVar}
        skin={`Common/${icon}.png`}
        x={iconSize / 2}
        y={middle}
        anchorX={0.5}
        anchorY={0.5}
        width={iconSize}
        height={iconSize}
      />
      <Label
        name="TextMoney"
        x={from + room / 2}
        y={middle}
        anchorX={0.5}
        anchorY={0.5}
        width={room}
        height={30}
        align="center"
        valign="middle"
        fontSize={20}
        color="#ffffff"
        bold
        stroke={3}
        strokeColor={colour.night}
      />
      {plus && (
        <Button var={plus} width={width} height={78}>
          <Piece kind="btn_plus" x={width - plusSize} y={middle - 18} width={plusSize} height={38} />
        </Button>
      )}
    </Box>
  );
};

/**
 * Purses 1 and 2 share one place, so one has to be hidden. The gold icon's middle is at (252 + 19,
 * 39), and NodeFx brings the coins to (-338 + 610, 12 + 27), or (272, 39). Moving the gold purse
 * means moving NodeFx as well.
 */
export default (
  <View width={720} height={84} mouseThrough>
    <Image var="bg1" skin="res/Image/MainUI/zjm_new_001.png" width={720} visible={false} />
    <Image var="bg2" skin="res/Image/Common/topline.png" width={720} />
    <Purse number={1} icon="token_goldcoin" iconVar="goldIcon" x={252} width={128} />
    <Purse number={2} icon="token_medal" x={252} width={128} />
    <Purse number={3} icon="token_diamond_b" x={392} width={152} plus="PlusBtn1" />
    <Purse number={4} icon="token_diamond" x={556} width={152} plus="PlusBtn2" />
    <Box var="effectCon" x={264} y={21} mouseEnabled={false} />
    {/* The coins of an order fly to its (610, 27), which lies on the gold. */}
    <Box name="NodeFx" x={-338} y={12} mouseEnabled={false} />
  </View>
);
