/** What the screens of a fight share. */
import { hpBar } from '../../src/Modules/CardFight/enums';
import { Box, type BoxProps, Image } from './engine';

/** Hit points in the colour of their side. */
export const HpBar = ({ side, children, ...box }: BoxProps & { side: 'role' | 'boss' }) => (
  <Box name="HpSlider" {...hpBar} {...box}>
    <Image skin="CardFight/barBed.png" x={-7} y={-7} />
    <Image name="ProgressTrail" skin="CardFight/barTrail.png" {...hpBar} width={0} />
    <Image name="ProgressFront" skin={`CardFight/bar_${side}.png`} {...hpBar} />
    <Image skin="CardFight/barRim.png" x={-7} y={-7} />
    {children}
  </Box>
);
