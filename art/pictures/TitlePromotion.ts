/*
 * Pairs the paths of the promotion screens with their drawers, and adds one emblem for each row of
 * the prestige table.
 */
import { tables } from '../../tables';
import { numbered, pictures } from '../declare';
import { ribbonWords } from '../ornaments';
import { banner, ceremony, hall, titleEmblem } from './TitlePromotion/ceremony';

/**
 * Serves both as the number of emblems and as the test for the last one, so a new row moves the
 * crown along.
 */
const titles = tables.prestige.length;

export default pictures(
  {
    'res/Image/Promotion/hall.png': hall,
    'res/Image/Promotion/banner.png': banner,
    'res/Image/Promotion/ceremony.jpg': ceremony,
    'res/Image/Promotion/heading.png': () => ribbonWords('段位晋升', 'grape', 'gold'),
    'res/Image/Promotion/passed.png': () => ribbonWords('晋升成功', 'grape', 'gold'),
    'res/Image/Promotion/failed.png': () => ribbonWords('晋升失败', 'grape', 'grey'),
  },
  numbered(
    titles,
    level => `res/Image/prestige/emblem_${level}.png`,
    level => titleEmblem(level, level === titles),
  ),
);
