import { SmallButton } from './buttons';
import { Stepper } from './controls';
import { Box, type BoxProps, Image } from './engine';

/** A lit stand across a `Popup`. The screen puts an item cell with its name into the box that `holder` names. */
export const Showcase = ({ holder, ...box }: BoxProps & { holder: string }) => (
  <Box width={532} height={220} {...box}>
    <Image skin="res/Image/Package/showcase.png" width={532} height={220} />
    <Box var={holder} x={201} y={34} width={130} height={130} />
  </Box>
);

interface TensStepperProps extends BoxProps {
  /** The names of the buttons from left to right: ten less, one less, one more, ten more. */
  buttons: [string, string, string, string];
  input: string;
}
/** A `Stepper` across a `Popup`, with steps of ten at its ends. */
export const TensStepper = ({ buttons: [tenLess, minus, plus, tenMore], input, ...box }: TensStepperProps) => (
  <Box width={532} height={64} {...box}>
    <SmallButton var={tenLess} tone="grape" label="-10" x={8} y={3} width={92} />
    <Stepper minus={minus} plus={plus} input={input} x={116} />
    <SmallButton var={tenMore} tone="grape" label="+10" x={432} y={3} width={92} />
  </Box>
);
