import {
  Box,
  Caption,
  centred,
  DarkCard,
  Image,
  keys,
  LightNote,
  LightText,
  MainButton,
  motion,
  OtherButton,
  Piece,
  RoundButton,
  View,
} from '../kit';
import { Cheer, cheering, gold, Pane, rimmed, scaled, Workshop } from './parts/crafts';

type Place = { x: number; y: number };

const core = { x: 360, y: 420 };
const sockets = [-2, -1, 0, 1, 2].map(i => ({ x: 360 + i * 140, y: 856 - 9 * i * i }));
const rotorId = 1;
/** The room for the buttons: to their right comes the offer to wear what was made. */
const bed = 464;

const idle = motion('living', { [rotorId]: { rotation: keys(0, 0, 6, 120) } });
const surge = keys(0, 1, 0.2, 1.25, 0.7, 1);
const cheer = cheering({ [rotorId]: { scaleX: surge, scaleY: surge } }, 0.4);

/** From a socket to the rim of the reactor. */
const Pipe = ({ x, y, skin }: Place & { skin: string }) => (
  <Image
    skin={skin}
    x={x}
    y={y}
    anchorX={0.5}
    anchorY={1}
    width={40}
    height={Math.hypot(core.x - x, core.y - y) - 186}
    rotation={(Math.atan2(core.x - x, y - core.y) * 180) / Math.PI}
  />
);

const Slot = ({ size, scale = 1, ...place }: Place & { size: number; scale?: number }) => (
  <Box {...place} width={size} height={size} {...centred} {...scaled(scale)}>
    <Image name="ImgBg" skin="Crafts/hollow.png" width={size} height={size} />
    <Image name="ImgPlus" x={size / 2} y={size / 2} width={52} height={55} {...centred} />
    <Box name="Item" x={size / 2} y={size / 2} />
    <Box name="ClickArea" width={size} height={size} />
  </Box>
);

export default (
  <View width={720} height={1280} animations={[idle, cheer]}>
    <Workshop
      room="res/Image/Background/equip_bg_02.png"
      bench="reactorDesk"
      top={720}
      worker="engineer"
      at={[632, 372]}
    />
    <Image compId={rotorId} skin="res/Image/Equipment/froge_under.png" {...core} {...centred} />
    {sockets.map(place => (
      <Pipe {...place} skin="Crafts/pipe.png" />
    ))}
    <Box var="feeds">
      {sockets.map(place => (
        <Pipe {...place} skin="Crafts/litPipe.png" />
      ))}
    </Box>
    {sockets.map(({ x, y }) => (
      <Image skin="Crafts/socket.png" x={x} y={y + 2} {...centred} />
    ))}
    <Piece kind="ribbon_rose" x={180} y={556} width={360} height={72} />
    <Caption
      var="targetName"
      {...rimmed}
      x={220}
      y={561}
      width={280}
      height={50}
      align="center"
      valign="middle"
      fontSize={30}
    />
    <Box var="ItemNode">
      {sockets.map(place => (
        <Slot {...place} size={104} />
      ))}
      <Slot {...core} size={130} scale={1.4} />
    </Box>

    <Pane x={20} y={948} width={680} height={206}>
      <LightText var="recipe" y={30} width={bed} align="center" fontSize={28} color={gold} bold />
      <OtherButton var="BtnAutoAdd" label="自动放入" x={20} y={92} width={206} height={82} />
      <MainButton var="BtnCompose" label="合成" x={238} y={92} width={206} height={82} />
      <DarkCard x={bed + 8} y={22} width={188} height={162}>
        <LightNote text="已放入材料" y={18} width={188} align="center" fontSize={24} />
        <Caption var="tally" {...rimmed} y={52} width={188} align="center" fontSize={56} />
        <LightNote var="boundNote" text="合成后绑定" y={124} width={188} align="center" fontSize={22} />
      </DarkCard>
    </Pane>
    <RoundButton kind="help" var="BtnIntro" x={14} y={204} />
    <RoundButton var="BtnClose" x={642} y={204} />
    <Cheer words="composed" x={core.x} y={272} />
  </View>
);
