/*
 * Maps the file names of the guild's pictures to their drawings, from the hall, its board and its
 * emblems. Single pictures are listed by name, members and skills are numbered from 1, and the job
 * plates follow their tones. Nothing is drawn in this table itself; it joins names to functions.
 */
import { each, numbered, pictures, sign } from '../declare';
import * as board from './Guild/board';
import * as emblems from './Guild/emblems';
import { hall, namePlate, ownBanner, regular, showcase, welcomeBanner } from './Guild/hall';

/** Of the six skills, in the order of their effects. */
const skills = ['sparkling-heart', 'microphone', 'megaphone', 'clinking-glasses', 'chart-increasing', 'handshake'];

/**
 * `board.sheet` is called here with a colour and gives back the function that draws. For the
 * skills, `sign` gives such a function too, so it is called once more, with the empty brackets, to
 * get the drawing. Skill 1 takes the first entry of the list, and all six must be there.
 */
export default pictures(
  {
    'res/Image/Guild/hall.jpg': hall,
    'res/Image/Guild/gh_015.png': ownBanner,
    'res/Image/Guild/welcome.png': welcomeBanner,
    'res/Image/Guild/showcase.png': showcase,
    'res/Image/Guild/corkBoard.png': board.corkBoard,
    'res/Image/Guild/slate.png': board.slate,
    'Guild/sheet_1.png': board.sheet('#ffeeb8'),
    'Guild/sheet_2.png': board.sheet('#ffd9ec'),
    'res/Image/Guild/icon_#.png': emblems.badge,
    'Guild/namePlate.png': namePlate,
    'Guild/chosen.png': emblems.chosen,
    'Guild/emptyPole.png': emblems.emptyPole,
    'Guild/onwards.png': emblems.onwards,
    'Guild/pin.png': sign('pushpin', 44),
    'Guild/fame.png': sign('fire', 32),
    'Guild/members.png': emblems.members,
    'Guild/leader.png': sign('crown', 64),
    'Guild/gavel.png': sign('balance-scale', 64),
    'Guild/vice.png': emblems.chevrons('rose', 2),
    'Guild/senior.png': emblems.chevrons('sky', 1),

    'res/Image/Guild/ghqd_002.png': emblems.signing('sky'),
    'res/Image/Guild/ghqd_003.png': emblems.signing('grape'),
    'res/Image/Guild/ghqd_004.png': emblems.signing('gold'),
    'Guild/signed.png': emblems.signed,
  },
  numbered(3, n => `res/DragonBones/Guild/member_${n}.sk`, regular),
  numbered(
    6,
    n => `Guild/skill_${n}.png`,
    n => sign(skills[n - 1], 52)(),
  ),
  each(['gold', 'rose', 'sky', 'grape'] as const, tone => `Guild/job_${tone}.png`, emblems.jobPlate),
);
