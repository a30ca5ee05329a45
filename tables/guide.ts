/**
 * The task bar leads the way, and a lesson begins where it has led: when a screen opens that has something to teach.
 * So a lesson that was cut off comes again with its screen, and none depends on a level, which may be skipped.
 */
import type { Rows } from '../src/Modules/Config/Tables';
import {
  dimmed,
  hint,
  keepsake,
  lesson,
  lookAt,
  lower,
  newspaper,
  onTheRight,
  playerSays,
  tapOn,
  waitFor,
  xiaSays,
} from './lessons/writing';
import { milestones, taskFor } from './road/mainLine';

const inRoom = { sp: 1001, jump: 5 };

const room = 'PanelwebCastMain';
const map = 'PVEStageView';
const cards = 'PanelCardView';
const city = 'PanelMainUI';
const taskBar = 'm_mainTaskBar/Boxmain';
const firstStranger = 'cardItemList2/0';
const levelUp = 'cardOverView/ViewStack/item1/Exp/LevelUpBox';
const microphone = 'ChildView/slots/0/node';

const firstMinute = [
  lesson(100, inRoom, newspaper(1)),
  lesson(
    101,
    { ne: 1, ...inRoom },
    xiaSays('老板，我们上报纸啦！\n这就是咱们的[直播间]，\n小是小了点，好歹来电了。', dimmed),
    xiaSays('只要开着播，\n[金币]和[经验]就自己往上涨。', lookAt(room, 'levelCard'), { save: 1 }),
    xiaSays('快看，有人送礼物了！\n都攒在[礼物箱]里呢。', tapOn(room, 'giftBoxBtn')),
    waitFor('PanelGiftBox'),
    xiaSays('收下观众的心意，\n一份都不能落下。', tapOn('PanelGiftBox', 'getGiftBtn')),
    xiaSays('心意都收好啦！\n关上[礼物箱]，咱们接着忙。', tapOn('PanelGiftBox', 'btnClose'), dimmed, lower, {
      save: 1,
    }),
    xiaSays('不知道该做什么？\n点[任务栏]，它认得路。', tapOn(room, taskBar), onTheRight, lower),
  ),
  lesson(
    102,
    { panel: 'PVEOperaOverView', jump: 5 },
    { ...hint('PVEOperaOverView', 'img_mask'), highlightPath: 'wayBack', startPos: { x: 516, y: 1158 } },
    waitFor(map),
    xiaSays('任务栏写着[领奖]，快点它。\n领完再点，接着往下闯！', tapOn(map, taskBar), onTheRight),
  ),
];

const firstSteps = [
  lesson(
    103,
    { panel: 'PopStageInfo', jump: 6 },
    xiaSays('开播比的是[人气]。\n比推荐的高，心里就有底。', lookAt('PopStageInfo', 'textExecPower'), onTheRight, lower),
    xiaSays('深呼吸——\n三、二、一，上！', tapOn('PopStageInfo', 'btnEnterGame')),
  ),
  lesson(
    104,
    { panel: room, shows: 'upRedPoint', jump: 8 },
    xiaSays('观众的心意攒够啦！\n[升级直播间]，收入跟着涨。', tapOn(room, 'upBtn')),
  ),
  lesson(
    105,
    { panel: cards, shows: `${firstStranger}/imgRecruit`, jump: 12 },
    xiaSays('[碎片]凑齐，人就请得动啦。\n快，趁她还没去上夜班！', tapOn(cards, firstStranger), onTheRight),
  ),
  lesson(
    106,
    { panel: cards, shows: levelUp, jump: 12 },
    xiaSays('花点金币帮她[升级]，\n她红了，你的人气也跟着涨。', tapOn(cards, `${levelUp}/BtnUpgrade`)),
    xiaSays('就是这样！再多点几下，\n工资可不能省。', dimmed),
  ),
  lesson(
    107,
    { panel: 'Panel_Equip', shows: `${microphone}/img_redPoint,${microphone}/img_add`, jump: 15 },
    xiaSays('新[麦克风]到了！旧的那支，\n唱高音总像在烧开水。', tapOn('Panel_Equip', microphone), onTheRight),
    waitFor('PanelEquipmentFilter'),
    hint('PanelEquipmentFilter', 'equipmentList/cells/0/btn_equip'),
    xiaSays('好听多了！哪里亮[红点]，\n哪里就有更好的可以换。', dimmed, { panel: 'Panel_Equip' }),
  ),
];

const intoTheCity = [
  lesson(
    108,
    // Whoever gains levels fast is in the city before the task.
    { ft: milestones.city, unless: 109 },
    { openType: 1, panel: room },
    xiaSays('这条小巷装不下我们啦。\n走，[进城]！', tapOn('bottom', 'BtnSceneChange'), onTheRight),
  ),
  lesson(
    109,
    { panel: city, jump: 20 },
    xiaSays('进城啦！看见那艘飞艇没？\n我拿一个月的奶茶钱租的。', dimmed, { panel: city }),
    xiaSays('想我了，就点[直播]回来。', lookAt('bottom', 'Btn'), onTheRight, { save: 1 }),
    // Taps get through a drag, so nothing after it may count on the city.
    xiaSays('[左右滑动]就能逛街。\n对了，出门带上这个——', dimmed, {
      isWait: 1,
      startPos: { x: 520, y: 560 },
      endPos: { x: 200, y: 560 },
      time: 4,
    }),
    keepsake(2),
  ),
];

const shortWords = [
  lesson(
    110,
    { panel: 'PanelTitlePromotion' },
    xiaSays('人气够了就来[晋升考核]。\n段位越高，底气越足！', lookAt('PanelTitlePromotion', 'btnUpgrade')),
  ),
  lesson(
    111,
    { panel: 'Panel_ConAndSoulMate' },
    xiaSays('工作再忙，也要有[知己]。\n常约会、送点小礼物，\n人家会记在心里的。', dimmed),
  ),
  lesson(112, { panel: 'PanelGuild' }, xiaSays('一个人播，不如一群人播。\n进了[公会]，记得每天签到。', dimmed)),
];

const surprises = [
  lesson(
    120,
    { ft: milestones.dress },
    xiaSays('屋里像样多了！\n门口那块宝贝也摘下来了，\n归你保管。', dimmed),
    keepsake(1),
  ),
  lesson(121, { ft: taskFor('stagePassed:2001') }, newspaper(2)),
  lesson(122, { ne: 2 }, playerSays('……绿萝都上头版了，\n我的照片呢？')),
  lesson(123, { panel: 'NewPanelLuxuryCarView' }, newspaper(3)),
  lesson(124, { op: 3001 }, newspaper(4)),
];

/** Of two lessons that answer to the same event, the first begins. */
export const Guide: Rows<'Guide'> = [firstMinute, firstSteps, intoTheCity, shortWords, surprises].flat(2);
