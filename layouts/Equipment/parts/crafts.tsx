/** What the pages for composing, software, refreshing and forging share. */
import { colour } from '../../../art/palette';
import { headroom } from '../../../art/pictures/EquipmentCrafts/benches';
import {
  Box,
  type BoxProps,
  centred,
  Image,
  keys,
  LightNote,
  LightText,
  type Moves,
  motion,
  Piece,
  pageEdge,
  RichText,
  Skeleton,
  springFrom,
} from '../../kit';
import { PartSlots } from './slots';

export const gold = '#ffe184';
export const risen = '#8bf0c9';
export const rimmed = { strokeColor: colour.night, stroke: 5 };
export const scaled = (scale: number) => ({ scaleX: scale, scaleY: scale });

interface WorkshopProps {
  room: string;
  bench: string;
  /** The far edge of the bench. */
  top: number;
  worker: string;
  /** Where the worker stands, and where the head begins. */
  at: [x: number, y: number];
}

/** A room with somebody behind a bench. */
export const Workshop = ({ room, bench, top, worker, at: [x, y] }: WorkshopProps) => (
  <Box>
    <Image skin={room} y={pageEdge.belowRole} />
    <Skeleton var="worker" url={`res/DragonBones/Crafts/${worker}.sk`} x={x} y={y + 560} />
    <Image skin={`res/Image/Crafts/${bench}.png`} y={top - headroom} />
  </Box>
);

/** Holds the figures of a page, before the front of the bench. */
export const Pane = ({ children, width, height, ...box }: BoxProps) => (
  <Box width={width} height={height} {...box}>
    <Image skin="Crafts/pane.png" sizeGrid="24,24,24,24" width={width} height={height} />
    {children}
  </Box>
);

/** The eight parts side by side, on a rail under the tabs. */
export const PartRail = () => (
  <Box>
    <Piece kind="panel_dark" x={-20} y={170} width={760} height={144} alpha={0.85} />
    <PartSlots x={9} y={194} {...scaled(0.8)} place={i => ({ x: i * 110.5, y: 0 })} />
  </Box>
);

interface EmptyBenchProps extends BoxProps {
  height: number;
  text: string;
  textVar?: string;
  /** What to do about it. */
  hint: string;
}

/** In place of the figures, while there is nothing to work on. */
export const EmptyBench = ({ height, text, textVar, hint, ...box }: EmptyBenchProps) => {
  const top = height / 2 - 142;
  const line = { width: 680, align: 'center' } as const;
  return (
    <Pane x={20} width={680} height={height} {...box}>
      <Image skin="res/Image/Equipment/emptyCase.png" x={210} y={top} width={260} height={182} />
      <LightText var={textVar} text={text} y={top + 200} {...line} fontSize={30} bold />
      <LightNote text={hint} y={top + 254} {...line} />
    </Pane>
  );
};

const [wholeId, wordsId, raysId] = [90, 91, 92];

/** Words of success, unseen until `cheering` plays. */
export const Cheer = ({ words, ...box }: BoxProps & { words: string }) => (
  <Box compId={wholeId} alpha={0} mouseEnabled={false} {...box}>
    <Piece kind="rays" compId={raysId} width={440} height={440} {...centred} />
    <Image compId={wordsId} skin={`Crafts/${words}.png`} {...centred} />
  </Box>
);

/** The moment of success: the page's own `moves`, and after `delay` its `Cheer`. */
export const cheering = (moves: Moves, delay = 0, end = delay + 1.1) =>
  motion('cheer', {
    ...moves,
    [wholeId]: { alpha: keys(delay, 0, delay + 0.1, 1, end - 0.25, 1, end, 0) },
    [wordsId]: springFrom(2.2, 0.3, delay),
    [raysId]: { rotation: keys(delay, 0, end, 50) },
  });

/** For a `CostCell`; `place` ends the names of its nodes. */
export const costCell = (x: number, y: number, place = '') => [
  <Box name={`Item${place}`} x={x} y={y} {...scaled(0.8)} />,
  <RichText name={`TxtCount${place}`} x={x} y={y + 104} width={104} align="center" bold />,
];
