/** A running contest with a team's two crowds and all skills at work. */
import { formTeam } from '../../server/areas/team';
import { enterContest, openContests } from '../../src/dev/matchSteps';
import { touch } from '../../src/dev/play';
import { enter, frames, reportFrames, title } from '../../tools/bench/inside';

title('In a contest');
await enter(role => formTeam(role, role.id, 10002));
await openContests('特别赛');
const { skillIcon1, skillIcon2 } = await enterContest();
// By then, the teammate has used a skill.
await frames(240);
await touch(skillIcon1);
await touch(skillIcon2);
await reportFrames('with two crowds and three skills', () => frames(300));
