import { colour, gloss } from '../../../art/palette';
import { Alcove, Box, type BoxProps, Caption, GoldText, Image, LightNote, LightText, Piece } from '../../kit';

/** A row of a list of people, 640 × 120. Its children have the room from 370 on. */
export const PersonRow = ({ headY = 14, children }: BoxProps & { headY?: number }) => (
  <Box width={640} height={120}>
    <Image skin="Friend/row.png" width={640} height={120} />
    <Image name="imgHead" x={26} y={headY + 8} width={76} height={76} round />
    <Piece kind="avatar" x={18} y={headY} width={92} height={92} mouseEnabled={false} />
    <Caption name="vipLevel" x={10} y={8} fontSize={22} color={gloss.gold[0]} strokeColor={colour.night} />
    <LightText name="textName" x={128} y={20} width={230} fontSize={28} bold />
    <Image skin="Friend/levelTag.png" x={128} y={68} width={84} height={32} />
    <LightText name="textLevel" x={128} y={68} width={84} height={32} align="center" valign="middle" fontSize={20} />
    <LightNote text="人气" x={222} y={68} height={32} valign="middle" />
    <GoldText name="textPower" x={268} y={68} width={120} height={32} valign="middle" fontSize={22} />
    {children}
  </Box>
);

/** What a list of people shows when there is nobody. */
export const Nobody = ({ picture, text, ...box }: BoxProps & { picture: string; text: string }) => (
  <Box width={640} height={290} visible={false} {...box}>
    <Image skin={picture} x={160} width={320} height={230} />
    <LightNote text={text} y={246} width={640} align="center" fontSize={24} />
  </Box>
);

/** Somebody on the balcony, behind a window. */
export const Caller = ({ who }: { who: 'seeker' | 'visitor' }) => (
  <Alcove view="res/Image/Friend/balcony.png" who={`res/DragonBones/Friend/${who}.sk`} whoVar={who} />
);
