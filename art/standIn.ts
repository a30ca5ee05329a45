/** What is shown for the paths in standIns.txt until their feature draws them. That list only shrinks. */
import type { Drawing } from './drawing';
import { kit } from './kit';
import { banner } from './ornaments';
import { scene } from './scenes';

/** Which place a picture shows, by words in its path; the first match counts. */
const clues: [RegExp, string][] = [
  [/Boss\/scene_02/, 'rooftop'],
  [/Boss\/scene_03/, 'garden'],
  [/Boss\/scene_04/, 'harbour'],
  [/login|City_|MainUI/i, 'dusk'],
  [/ParadiseLand|youting|ship|sea/i, 'sea'],
  [/island|summer/i, 'beach'],
  [/haoche|LuxuryCar|car_|Live_hd_hc/i, 'showroom'],
  [/shengchan|Order|Product|factory/i, 'factory'],
  [/banquet|Boss|party|guildBoss|BusyComp/i, 'ballroom'],
  [/mammon|carp|lottery|Lottery|Charge|hunt|shop|Draw|czlb/i, 'treasure'],
  [/TalentFight|pvp|Live_hd|WebCast|CardFight|match|stage/i, 'stage'],
  [/beauty|SoulMate|soulmate|qw_/i, 'dream'],
  [/jobs|company|equip|office|depart/i, 'office'],
  [/LiveDress|room|Mansion/i, 'room'],
  [/opera|comic|jq_/i, 'street'],
  [/vip|invest/i, 'night'],
  [/bg50|bg_01|common|Background/i, 'paper'],
];
const placeFor = (path: string) => clues.find(([clue]) => clue.test(path))?.[1] ?? 'dream';

export function standIn(path: string): Drawing {
  if (path.endsWith('.jpg') || path.includes('/Background/')) return scene(placeFor(path), 'stand-in');
  return /bg|banner/.test(path) ? banner(placeFor(path), ['sparkles'], 640, 360) : kit.popup();
}
