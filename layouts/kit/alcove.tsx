import { Box, Image, Skeleton } from './engine';

interface AlcoveProps {
  /** What the arch opens on, drawn by `art/alcove.ts`. */
  view: string;
  who: string;
  whoVar?: string;
  /** The width of the window. */
  width?: number;
}
/** Somebody in an arch, as the `behind` of a window. */
export const Alcove = ({ view, who, whoVar, width = 680 }: AlcoveProps) => (
  <Box y={-232} mouseEnabled={false}>
    <Image skin={view} x={width / 2 - 300} width={600} height={280} />
    <Skeleton var={whoVar} url={who} x={width / 2} y={620} />
  </Box>
);
