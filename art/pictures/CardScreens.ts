/** What stands around the streamers: frames, stages and signs. Their portraits are in Card.ts. */
import { each, lettering, numbered, pictures, piece, sign } from '../declare';
import { down, drawing, rect } from '../drawing';
import { kit, rays } from '../kit';
import { medal, rankColor } from '../ornaments';
import { quality } from '../palette';
import { lesson } from './Card/lesson';
import * as apron from './CardScreens/apron';
import { cardFrame, qualityMark } from './CardScreens/frames';
import { recruitGlow, recruitSign, shine } from './CardScreens/gleams';
import * as marks from './CardScreens/marks';
import { hall, marquee, niche, stageOf } from './CardScreens/places';

/**
 * The order counts: the entry at index n - 1 becomes SkillIcon/job_n.png, so the microphone is
 * job_1 and the crown job_7. The length of the list also sets how many medals are drawn, so a new
 * skill belongs at the end, where it shifts no other number.
 */
const jobSkills = ['microphone', 'musical-notes', 'speech-balloon', 'glowing-star', 'guitar', 'shopping-bags', 'crown'];

/**
 * A "#" in a path stands for a value that is handed to the drawer, as q or id. Calls such as
 * marks.department(...) and marks.summit(...) return a drawer and draw nothing yet, while
 * marks.heading is itself the drawer. The halos run from n = 1 to 4 and take the colours of ranks
 * 2 to 5; their size and scale come after the spread of rays(...), or the values from there would
 * win. The medals climb by powers of two: job 1 gets quality[2], jobs 2 and 3 quality[3], and jobs
 * 4 to 7 quality[4].
 */
export default pictures(
  {
    'Card/amount.png': () => drawing(114, 33, rect(0, 0, 114, 33, '#120a2e', 16)),
    'Card/card_job_t1.png': marks.department('内容部', 'clapper-board', 'rose'),
    'Card/card_job_t2.png': marks.department('公关部', 'megaphone', 'sky'),
    'Card/card_job_t3.png': marks.department('策划部', 'light-bulb', 'grape'),
    'Card/card_puzzle.png': marks.fragment,
    'Card/card_star.png': piece('star_on'),
    'Card/card_star2.png': marks.dimStar,
    'Common/card_star2.png': marks.dimStar,
    'CommonNew/card_star2.png': marks.dimStar,
    'Card/dimmed.png': () =>
      drawing(40, 40, rect(0, 0, 40, 40, down('#1f114266', '#1f1142b3'), 10), { grid: '12,12,12,12' }),
    'Card/glass.png': apron.glass,
    'Card/ties.png': apron.ties,
    'Card/fetter_off.png': marks.rings('#b3adc2', '#8f889f'),
    'Card/fetter_on.png': marks.rings('#ffb82e', '#ff5fa2'),
    'Card/heading.png': marks.heading,
    'Card/heart.png': sign('sparkling-heart', 40),
    'Card/onwards.png': marks.onwards,
    'Card/pennant.png': marks.pennant,
    'Card/power.png': marks.powerPlate,
    'Card/training.png': marks.trainingBadge,
    'res/Image/Card/apron.jpg': apron.apron,
    'res/Image/Card/burst.png': marks.burst,
    'res/Image/Card/hall.jpg': hall,
    'res/Image/Card/lesson.png': lesson,
    'res/Image/Card/limelight.png': marks.limelight,
    'res/Image/Card/marquee.png': marquee,
    'res/Image/Card/newStage.png': marks.newStage,
    'res/Image/Card/newStar.png': marks.newStar,
    'res/Image/Card/niche.png': niche,
    'res/Image/Card/sxcg.png': lettering('升星成功', 'gold', 96),
    'res/Image/Card/szcg.png': lettering('突破成功', 'gold', 96),
    'res/Image/Card/topLevel.png': marks.summit('已达最高等级'),
    'res/Image/Card/topStage.png': marks.summit('已突破至顶阶'),
    'res/Image/Card/topStar.png': marks.summit('已达最高星级'),
    'res/Image/card/cardItemBg_#.png': cardFrame,
    'res/Image/card/headBg_#.png': q => kit[`frame_${q}`](),
    'res/Image/card/imgQuality2_#.png': q => qualityMark(q, 26),
    'res/Image/card/imgQuality_#.png': q => qualityMark(q, 52),
    'res/Image/card/overViewBg_#.jpg': stageOf,
    'res/DragonBones/Card/kezhaomu_1.sk': recruitGlow,
    'res/DragonBones/Card/kezhaomu_2.sk': recruitSign,
    'res/DragonBones/Card/shine.sk': shine,
  },
  numbered(
    4,
    n => `Card/halo_0${n}.png`,
    n => ({ ...rays(rankColor(n + 1)[0], 512), width: 256, height: 256, scale: 1 }),
  ),
  each(apron.skillIds, id => `Card/skill_${id}.png`, apron.skill),
  numbered(
    jobSkills.length,
    n => `SkillIcon/job_${n}.png`,
    n => medal(jobSkills[n - 1], quality[2 + Math.floor(Math.log2(n))]),
  ),
);
