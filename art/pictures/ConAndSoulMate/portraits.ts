/** Still pictures of the soul mates, by their ids. */
import { circle, clip, crop, down, drawing, group, rect } from '../../drawing';
import { scene } from '../../scenes';
import { datePlaces } from './dates';
import { type Costume, standing } from './figure';
import { homes } from './homes';
import { costumeOf, ownerOf, people } from './people';
import { gilt } from './tailoring';

export const backdrop = (svg: string) => drawing(720, 1280, crop(0, 0, 720, 1280, svg));

interface Framing {
  size: [width: number, height: number];
  /** What the picture shows of her: from this height of the figure, so many units downwards. */
  reach: [from: number, units: number];
  /** Where she stands, as a part of the width. */
  across?: number;
  corner: number;
}

function portrait(
  id: number,
  costume: Costume,
  place: string,
  { size: [width, height], reach: [from, units], across = 0.5, corner }: Framing,
) {
  const zoom = width / 720;
  const behind = group(`translate(0 ${Math.round(height / 2 - 470 * zoom)}) scale(${zoom})`, place);
  const her = group(
    `translate(${width * across} 0) scale(${height / units}) translate(0 ${-from})`,
    standing(people[id], costume, from + units > 440),
  );
  const light = rect(0, 0, width, height, down('#ffffff33', '#ffe4f266'));
  return drawing(
    width,
    height,
    clip(rect(0, 0, width, height, '#000', corner), crop(0, 0, width, height, behind + light + her)),
    { scale: 2 },
  );
}

const half: Framing = { size: [300, 380], reach: [-14, 570], corner: 14 };

export const head = (id: number) =>
  portrait(id, people[id].own, homes[id](), { size: [160, 160], reach: [22, 310], corner: 26 });
export const card = (id: number) => portrait(id, people[id].own, homes[id](), half);

export function fashionCard(fashionId: number) {
  const id = ownerOf(fashionId);
  const places = fashionId % 10 === 1 ? datePlaces : homes;
  return portrait(id, costumeOf(fashionId), places[id](), half);
}

/** The picture of the goods that a fashion costs. */
export function fashionToken(fashionId: number) {
  const her = standing(people[ownerOf(fashionId)], costumeOf(fashionId));
  const inside = circle(50, 50, 45, down('#fff6fb', '#ffc9e4')) + group('translate(50 1) scale(0.175)', her);
  return drawing(100, 100, circle(50, 50, 48, gilt) + clip(circle(50, 50, 45, '#000'), inside), { scale: 2 });
}

/** Where each of them is met. */
const meetingPlaces = ['rain', 'garden', 'showroom', 'office', 'stage', 'beach'];

/** From the first meeting, by way of her home and a date, to the night when she says it. */
export function storyCover(id: number, chapter: number) {
  const still = (name: string) => () => scene(name, 'story').svg;
  const place = [still(meetingPlaces[id - 1]), homes[id], datePlaces[id], still('rooftop')][chapter]();
  const costume = chapter < 3 ? people[id].own : people[id].fashion;
  return portrait(id, costume, place, {
    size: [236, 136],
    reach: [10, 390],
    across: chapter % 2 ? 0.68 : 0.32,
    corner: 16,
  });
}

export const fullFigure = (id: number) => drawing(540, 960, group('translate(280 22)', standing(people[id])));
