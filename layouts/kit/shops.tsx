import { GainButton } from './buttons';
import { Box, type BoxProps, Image } from './engine';
import { Piece } from './pieces';
import { Caption, LightText, rim } from './texts';

/** A button with a price on it, and the stamp that takes its place when all is sold. For `EntryFace`. */
export const PriceButton = (box: BoxProps) => (
  <Box width={156} height={60} {...box}>
    <GainButton name="btn1" width={156} height={60}>
      <Image name="b1icon" x={18} y={10} width={36} height={36} />
      <Caption
        name="b1t1"
        x={52}
        width={90}
        height={56}
        align="center"
        valign="middle"
        fontSize={26}
        strokeColor={rim('gold')}
      />
    </GainButton>
    <Image name="imgSoldOut" skin="Shop/soldOut.png" x={8} y={-10} width={140} height={76} visible={false} />
  </Box>
);

/** The tag that tells a discount. */
export const DiscountTag = (box: BoxProps) => (
  <Image name="img1" skin="Shop/discount.png" width={92} height={40} {...box}>
    <Caption
      name="t1"
      x={18}
      width={72}
      height={38}
      align="center"
      valign="middle"
      fontSize={21}
      strokeColor="#a3123c"
    />
  </Image>
);

/** Hangs from a button that pays at once, while diamonds must make up for bound ones. */
export const TopUpNote = ({
  text = '绑钻不足，差额将用钻石支付',
  width = 260,
  ...box
}: BoxProps & { text?: string }) => (
  <Box var="topUpNote" width={width} height={28} visible={false} mouseEnabled={false} {...box}>
    <Piece kind="pill_night" width={width} height={28} />
    <LightText text={text} width={width} height={28} align="center" valign="middle" fontSize={18} />
  </Box>
);
