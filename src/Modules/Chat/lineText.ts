/*
 * Turns the raw body of a public line into coloured rich text. The bubble and the speaker decide
 * the line's colour, and a marker in the text may colour its parts or become a link. The marker is
 * returned beside the text, so that the row knows where a tap on the link leads.
 */
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import { chat } from './ChatManager';
import { firstBubble, Marker, separator, wordsOf } from './enums';
import { envelopeIcon, withFaces } from './faces';

const size = 24;
const white = '#ffffff';
const violet = '#4c386f';
const green = '#00b667';
const linkGreen = '#00c360';

interface Reading {
  marker: Marker;
  /** The colours of the parts between the separators; null for that of the line. */
  parts?: (string | null)[];
  /** Other markers vanish. */
  isLink?: true;
}

/** Of the markers in a line, the first of these counts. */
const readings: Reading[] = [
  { marker: Marker.Recruit, parts: ['#ff8519', null, '#ff8519', null], isLink: true },
  { marker: Marker.SignIn, parts: [null, '#ff861a', null, green, null] },
  { marker: Marker.Upgrade, parts: [null, green, null] },
  { marker: Marker.LiveRoom, isLink: true },
  { marker: Marker.RedEnvelope, isLink: true },
  { marker: Marker.VipGift, isLink: true },
];

/** By bubble. */
const envelopeColors: Record<number, string> = { 2: '#2c6a96', 3: white, 4: '#aa455f', 5: '#7d4685' };

const run = (text: string, color: string) => GameStringUtil.GetColorString(text, color, size);
const isPlain = (bubble: number) => bubble === 0 || bubble === firstBubble;

function colorIn(bubble: number, isOwn: boolean) {
  const plain = isOwn ? white : violet;
  // A bubble without a row or a colour falls back to the plain colour of that side.
  return isPlain(bubble) ? plain : (chat().GetBubbleCfgById(bubble)?.fontColor ?? plain);
}

export function judgeGuildHongBao(bubble: number, isOwn: boolean) {
  // In bubble 2 the link is '#2c6a96'; a bubble missing from the table gets white.
  return isPlain(bubble) ? colorIn(bubble, isOwn) : (envelopeColors[bubble] ?? white);
}

/** The rich text of a public line, and the marker that it has been read by. */
export function lineText(body: string, bubble: number, isOwn: boolean): { html: string; marker: Marker | null } {
  const color = colorIn(bubble, isOwn);
  const text = GameStringUtil.HtmlStrDecode(body);
  // The order of `readings` decides, not the place in the text.
  const reading = readings.find(({ marker }) => text.includes(marker));
  const parts = text.split(separator);
  // For an upgrade, "a||b||c" shows b in green and the rest in the line's colour. With only two
  // parts the text stays one run, separators included, and a fourth part would be dropped. Faces
  // are drawn in the single run only.
  const html =
    reading?.parts && parts.length >= reading.parts.length
      ? reading.parts.map((own, i) => run(parts[i], own ?? color)).join('')
      : withFaces(run(text, color), color, size);
  if (!reading) return { html, marker: null };

  const { marker, isLink } = reading;
  const isEnvelope = marker === Marker.RedEnvelope;
  const inLink = (content: string) => `<a href='link'>${content}</a>`;
  const link = inLink(run(wordsOf(marker), isEnvelope ? judgeGuildHongBao(bubble, isOwn) : linkGreen));
  const icon = isEnvelope ? `${inLink(envelopeIcon)}&nbsp;&nbsp;` : '';
  // The marker is still in the finished text, and its first occurrence gives way to the link, or
  // to nothing. The envelope's icon goes before the whole line and is a link too.
  return { html: icon + html.replace(marker, isLink ? link : ''), marker };
}
