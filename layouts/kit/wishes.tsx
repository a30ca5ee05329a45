/** What the pop-ups of the soul mates' wishes and fashions share. */
import { Box, Skeleton } from './engine';
import { DarkCard } from './frames';
import type { Children } from './jsx-runtime';
import { Piece } from './pieces';
import { GoodNews, StarSlots, wine } from './soulMates';
import { Caption, LightText } from './texts';

/** Good news under the lanterns. Its children are placed on the stage. */
export const Triumph = ({ title, children }: { title: string; children: Children }) => (
  <GoodNews
    title={title}
    titleY={130}
    middleY={500}
    areas={['clickBox1', 'clickBox2']}
    backdrop="res/Image/SoulMate/beauty_bg.jpg"
  >
    <Box x={-360} y={-500}>
      {children}
    </Box>
  </GoodNews>
);

interface FashionShowProps {
  title: string;
  rowHeight: number;
  /** What stands beside the word for charm, and beside the name of an attribute. */
  charm: Children;
  values: Children;
}

/** A soul mate in a fashion, behind a card with its name, stars and attributes. */
export const FashionShow = ({ title, rowHeight, charm, values }: FashionShowProps) => (
  <Triumph title={title}>
    <Skeleton var="skSprite" x={360} y={900} scaleX={2.7} scaleY={2.7} />
    <DarkCard x={100} y={850} width={520} height={166 + 3 * rowHeight}>
      <Piece kind="ribbon_rose" x={80} y={-32} width={360} height={72} />
      <Caption
        var="textName"
        y={-24}
        width={520}
        height={46}
        align="center"
        valign="middle"
        fontSize={30}
        strokeColor={wine}
      />
      <StarSlots var="starNode" x={188} y={42} size={48} />
      <Box x={70} y={100}>
        <Caption text="总魅力" height={48} valign="middle" fontSize={28} strokeColor={wine} />
        {charm}
      </Box>
      <Box var="propSprite" x={70} y={152}>
        <Box name="propFabItem" width={380} height={rowHeight}>
          <LightText name="textProp" width={110} height={rowHeight} valign="middle" fontSize={26} />
          {values}
        </Box>
      </Box>
    </DarkCard>
  </Triumph>
);
