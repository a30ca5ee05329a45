import { ChatMsgType } from '../Common/enums';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import type { p_chat_msg } from '../Net/Proto';
import { Marker, separator, wordsOf } from './enums';
import { envelopeIcon, withFaces } from './faces';

const white = '#FFFFFF';
const cream = '#fef2c2';
const size = 24;
const worldLinks = [Marker.VipGift, Marker.Recruit, Marker.LiveRoom];

const run = (text: string, color = white) => GameStringUtil.GetColorString(text, color, size);
const escaped = (text: string) => GameStringUtil.HtmlStrDecode(text);

/** A line as the strip shows it, its links as plain words. Null for a channel that the strip doesn't know. */
export function stripLineOf({ channel_id, role_name, body }: p_chat_msg): string | null {
  switch (channel_id) {
    case ChatMsgType.World: {
      const link = worldLinks.find(marker => body.includes(marker));
      return spoken('【世界】', role_name, link ? escaped(body).replace(link, wordsOf(link)) : escaped(body));
    }
    case ChatMsgType.Family: {
      const words = escaped(body)
        .replace(Marker.RedEnvelope, ` ${wordsOf(Marker.RedEnvelope)}&nbsp;&nbsp;`)
        .replace(Marker.SignIn, '')
        .replace(Marker.Upgrade, '');
      return spoken('【公会】', role_name, words) + (body.includes(Marker.RedEnvelope) ? envelopeIcon : '');
    }
    case ChatMsgType.System:
      return run('【系统】') + body;
    case ChatMsgType.Cross:
      return run('【跨服】') + escaped(body);
    default:
      return null;
  }
}

/** The name is joined last, so that nothing in it is taken for a face or a marker. */
function spoken(tag: string, name: string, words: string) {
  const shown = withFaces(words, white, size).replaceAll(separator, '');
  return run(tag) + run(`${escaped(name)}:${shown}`, cream);
}
