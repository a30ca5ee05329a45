/** What the screens about the live room's dresses have in common. */
import { smallView } from '../../art/pictures/WebCastPrimp/showroom';
import { dressPicture } from '../../art/pictures/WebCastRoom';
import { live_dress } from '../../tables/liveRoom';
import { SmallButton } from './buttons';
import { Box, type BoxProps, Image, List, type ListProps } from './engine';
import { Piece } from './pieces';
import { RedDot, Stars } from './signs';
import { Caption } from './texts';

/** The side of a dress's `image`, which holds it in its middle. */
const imageSide = 112;

/** What the dresses of a type cover in the room. */
export function dressArea(type: number) {
  const [{ id, pos }] = live_dress.filter(row => row.type === type);
  const { width, height } = dressPicture(id);
  return { x: pos[0][0], y: pos[0][1], width, height };
}

/** For `RolePrimpInfo`: curtain, wall picture, bed and toy where they stand in the room. */
export const SmallRoom = (box: BoxProps) => (
  <Box width={smallView.width} height={smallView.height} {...box}>
    <Image skin="res/Image/LiveDress/roleBg.png" />
    {[4, 5, 2, 3].map(type => {
      const { x, y, width, height } = dressArea(type);
      const { top, scale } = smallView;
      const side = Math.max(width, height);
      const size = (side * scale) / imageSide;
      // The bed reaches beyond the room's edge; here nothing would cut it off.
      const left = Math.max(0, x) - (side - width) / 2;
      return (
        <Box
          name={`primp${type}`}
          x={left * scale}
          y={(y - top - (side - height) / 2) * scale}
          scaleX={size}
          scaleY={size}
        >
          <Image name="icon" />
        </Box>
      );
    })}
  </Box>
);

const cellButton = { y: 166, width: 112, height: 52, labelSize: 24 };

/** For `PrimpIconItem`: five dresses on the shelf of "drawer.png", with their buttons beneath it. */
export const DressShelf = (list: ListProps) => (
  <List width={617} height={220} repeatY={1} spaceX={3} hScrollBarSkin="" {...list}>
    <Box width={121} height={164}>
      <Image name="img_bg" skin="Common/k_2.png" x={60} y={124} width={114} height={114} anchorX={0.5} anchorY={1}>
        <Image name="lightImg" skin="WebCastPrimp/halo.png" x={-9} y={-9} width={132} height={132} />
        <Image name="img_icon" x={10} y={8} width={94} height={94} />
        <Stars name="starList" x={3} y={86} size={25} />
        <Image name="img_flag" x={7} y={84} width={100} height={34} />
        <Piece name="img_selected" kind="tick" x={-2} y={-4} width={38} height={38} />
        <RedDot name="img_redPoint" x={88} y={-4} />
      </Image>
      <Caption
        name="txt_name"
        y={131}
        width={121}
        height={30}
        align="center"
        valign="middle"
        fontSize={22}
        strokeColor="#5c2a3a"
      />
      <SmallButton name="btn1" label="激活" tone="gold" {...cellButton} />
      <SmallButton name="btn2" label="升星" tone="sky" {...cellButton} />
      <SmallButton name="btn3" label="保存" {...cellButton} />
    </Box>
  </List>
);

/** How grand a dress is. */
export const Luxury = (box: BoxProps & { textVar?: string }) => {
  const { textVar, ...place } = box;
  return (
    <Box width={260} height={48} {...place}>
      <Piece kind="pill_night" width={260} height={48} />
      <Image skin="WebCastPrimp/crown.png" x={6} y={-4} width={57} height={50} />
      <Caption text="奢华度" x={68} height={48} valign="middle" fontSize={22} />
      <Caption
        var={textVar}
        name="powerTxt"
        x={140}
        width={108}
        height={48}
        align="center"
        valign="middle"
        fontSize={30}
        color="#ffe27a"
        strokeColor="#7a3d00"
      />
    </Box>
  );
};
