/*
 * Maps image paths to drawings: two page dots and, by id, skill medals whose symbol and colour
 * both follow the id's hundreds.
 */
import { pictures, piece } from '../declare';
import { medal } from '../ornaments';
import { quality } from '../palette';

const roomSkills: Record<number, string> = { 1: 'speech-balloon', 2: 'wrapped-gift', 11: 'megaphone', 12: 'fireworks' };

/**
 * 1203 gives 12, the fireworks, on `quality[2]`; 500 gives the sparkles.
 */
const roomSkill = (id: number) => roomSkills[Math.floor(id / 100)] ?? 'sparkles';

export default pictures({
  'WebCast/Live28.png': piece('page_dot_off'),
  'WebCast/Live29.png': piece('page_dot'),
  'res/Image/skill/icon_#.png': id => medal(roomSkill(id), quality[2 + (Math.floor(id / 100) % 4)]),
});
