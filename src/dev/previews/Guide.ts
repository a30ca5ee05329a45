import { lesson, type Step, tapOn, xiaSays } from '../../../tables/lessons/writing';
import { getInstance } from '../../Common';
import { GuideManager } from '../../Modules/Guide/GuideManager';
import { type Preview, previews } from '../preview';

/** A lesson of one step. */
const step = (only: Step, after = 2): Preview => ({
  show() {
    const guide = getInstance(GuideManager);
    guide.initCfg(lesson(900, { sp: 900 }, only));
    guide.onSpecial(900);
  },
  after,
});

const newspaper = (id: number) => step({ eval: 'newspaper', param: `int${id}` }, 4);
const keepsake = (id: number) => step({ eval: 'getItem', param: `int${id}` });

export default previews({
  pointing: step(xiaSays('老板，伙伴们都在这儿等你呢。点开看看，谁该升级啦？', tapOn('bottom', 'Btn1'))),
  player: step({ templet: 1, text: '交给我吧。今晚，就让整座城都听见我们。' }),
  strongWords: step({ templet: 3, text: "收到的<font color='#d42f78'>礼物</font>记得常来领取，别让观众的心意过夜。" }),
  goodNews: step({ templet: 4, text: '升级啦！来看我们的人又多了一点。', mask: 2 }),
  drag: step(
    { templet: 5, text: '往左滑，城市还大着呢。', isWait: 1, startPos: { x: 560, y: 460 }, endPos: { x: 160, y: 460 } },
    1.6,
  ),
  newspaper1: newspaper(1),
  newspaper2: newspaper(2),
  newspaper3: newspaper(3),
  newspaper4: newspaper(4),
  sign: keepsake(1),
  umbrella: keepsake(2),
});
