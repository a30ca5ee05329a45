/*
 * Binds picture paths to the drawings of the boardroom chart and of the tower, together with a few
 * shared signs and pieces. The functions are handed over uncalled, so listing them paints nothing
 * here. The four numbered sets pass a department's number on to tower.ts, which uses it as an
 * index into its colours and, for the offices, into their fittings; a higher count therefore needs
 * new entries there first.
 */
import { numbered, pictures, piece, sign } from '../declare';
import * as chart from './JobAppointment/chart';
import * as tower from './JobAppointment/tower';

export default pictures(
  {
    'JobAppoint/alcove.png': chart.alcove,
    'JobAppoint/chosen.png': chart.chosenPass,
    'JobAppoint/chuangzaoli.png': sign('light-bulb'),
    'JobAppoint/company_no.png': chart.emptyChair,
    'JobAppoint/goutongli.png': sign('megaphone'),
    'JobAppoint/pass.png': chart.staffPass,
    'JobAppoint/popularity.png': sign('fire', 40),
    'JobAppoint/school.png': tower.roofSchool,
    'JobAppoint/title.png': chart.titlePlate,
    'JobAppoint/topLevel.png': tower.topBadge,
    'JobAppoint/welcome.png': chart.welcome,
    'JobAppoint/zhixingli.png': sign('clapper-board'),
    'JobAppoint/zr_010.png': piece('card_dusk'),
    'JobAppoint/zr_012.png': piece('card_dusk_on'),
    'res/Image/JobAppoinment/boardroom.jpg': chart.boardroom,
    'res/Image/JobAppoinment/shine.png': tower.levelShine,
    'res/Image/JobAppoinment/levelWords.png': tower.levelWords,
    'res/Image/JobAppoinment/tower.jpg': tower.tower,
  },
  numbered(3, type => `res/Image/JobAppoinment/office_${type}.jpg`, tower.office),
  numbered(3, type => `res/Image/JobAppoinment/counter_${type}.png`, tower.counter),
  numbered(3, type => `JobAppoint/sign_${type}.png`, tower.nameSign),
  numbered(3, type => `JobAppoint/plan_${type}.png`, tower.plan),
);
