/*
 * Puts a role into an exactly described state with enterWith or enterAsNewcomer and then questions
 * the equipment manager directly, without touching a screen. The outfit is the whole precondition
 * of a test, and the answers are compared with literal numbers, so a change in the tables or the
 * formulas shows here. Many cases come in pairs that differ by one unit, which pins the exact
 * place where a rule turns over.
 */
import { expect, test } from 'vitest';
import { Global } from '../../src/Modules/Common/Global';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EnumTotleAttrViewType, EnumViewType, MaintainCheck } from '../../src/Modules/Equipment/enums';
import { enterAsNewcomer } from '../entry';
import { enterWith, type Outfit, piece } from './fixture';

const { Equip, Maintain, Gemstone, EquipRefine, DeviceStageUp, DeviceStarUp } = EnumViewType;
const [stone, patch, licence] = [1002501, 1002502, 1002503];
/**
 * The level is added to a base id, so chip(3) is 2400103.
 */
const chip = (level: number) => 2400100 + level;
const microphone = { worn: [piece(1)] };
/** At this level two slots are open. */
const twoChips = (level: number): Outfit => ({
  ...microphone,
  level: 15,
  first: { holes: [1, 2].map(hole_id => ({ hole_id, gem_id: chip(level) })) },
});

// Each row gives a name, an outfit and the pages that must wait. Neighbouring rows stand on both
// sides of a limit: 100 spray pays a level and 99 does not, and next to one chip(2) three chip(1)
// are enough where two are not.
test.each<[string, Outfit, EnumViewType[]]>([
  ['a piece for an empty part', { spare: [piece(2)] }, [Equip]],
  [
    'pieces that are equal, too high or for women',
    { ...microphone, level: 39, spare: [piece(1), piece(1, 3), piece(1, 2, 5, 1, 2)] },
    [],
  ],
  ['spray for exactly one level', { ...microphone, spray: 100 }, [Maintain]],
  ['one spray too little', { ...microphone, spray: 99 }, []],
  ['spray, but the part is at its top', { ...microphone, spray: 99999, first: { strong: 60 } }, []],
  ['spray, but the part has the level of the role', { ...microphone, spray: 99999, first: { strong: 40 } }, []],
  ['spray and stones, but nothing worn', { spray: 100, goods: [[stone, 1]] }, []],
  ['a chip for an empty slot', { ...microphone, goods: [[chip(1), 1]] }, [Gemstone]],
  ['a higher chip', { ...twoChips(2), goods: [[chip(3), 1]] }, [Gemstone]],
  [
    'chips that pay the next level',
    {
      ...twoChips(2),
      goods: [
        [chip(2), 1],
        [chip(1), 3],
      ],
    },
    [Gemstone],
  ],
  [
    'one chip too few',
    {
      ...twoChips(2),
      goods: [
        [chip(2), 1],
        [chip(1), 2],
      ],
    },
    [],
  ],
  ['chips at their top', { ...twoChips(6), goods: [[chip(6), 9]] }, []],
  ['stones', { ...microphone, goods: [[stone, 1]] }, [EquipRefine]],
  ['stones, but the page is locked', { ...microphone, level: 24, goods: [[stone, 1]] }, []],
  ['stones, but the stage is too low', { ...microphone, first: { refine: 4 }, goods: [[stone, 9]] }, []],
  [
    'patches, which would refine software too',
    {
      worn: [piece(8)],
      goods: [
        [patch, 5],
        [stone, 1],
      ],
    },
    [DeviceStageUp],
  ],
  ['patches, but the level forbids the next stage', { level: 39, worn: [piece(8, 2)], goods: [[patch, 99]] }, []],
  ['licences and a second copy', { worn: [piece(7)], spare: [piece(7)], goods: [[licence, 5]] }, [DeviceStarUp]],
  ['licences and the worn copy alone', { worn: [piece(7)], goods: [[licence, 5]] }, []],
])('red points for %s', async (_, outfit, pages) => {
  await enterWith(outfit);
  // Emptied first, so that what is read below was written by this very call of checkRedPoint.
  equipment().redPointStates = [];
  expect(equipment().checkRedPoint()).toBe(pages.length > 0);
  // Turns the flags into page numbers: a true flag gives its index, while a false one or a hole
  // gives nothing.
  expect(equipment().redPointStates.flatMap((waits, page) => (waits ? page : []))).toEqual(pages);
});

test('the parts of the next role are plain, also while the server knows none', async () => {
  await enterWith({ ...microphone, first: { strong: 5, refine: 2 } });
  // A function, because the totals must be read again after the second role has entered.
  const levels = () => [equipment().GetTotleMaintainLv(), equipment().GetTotalRefineLv()];
  expect(levels()).toEqual([5, 2]);
  // The second role has no part records at all, so the totals must fall to 0 and not keep the 5
  // and 2 of the role before.
  await enterAsNewcomer(role => {
    role.parts = [];
  });
  expect(levels()).toEqual([0, 0]);
});

test('five spare pieces within the saved filter are worth recycling', async () => {
  await enterWith({ worn: [piece(1, 3)], spare: [...Array(4).fill(piece(1, 1, 2)), piece(1, 3, 4)] });
  // Writes both filter settings as text for the current role and then asks. The calls below run
  // from left to right, each replacing the settings of the one before.
  const saved = (color: string, step: string) => {
    Global.SaveNativeWithRoleID('EquipmentRecycleView.ColorIndex', color);
    Global.SaveNativeWithRoleID('EquipmentRecycleView.StepIndex', step);
    return equipment().checkRecycleRedPoint();
  };
  expect([saved('', ''), saved('1', '0'), saved('7', '20'), saved('x', 'x')]).toEqual([false, true, true, false]);
});

test('attributes add up anew each time: maintenance, the piece with its suit, chips', async () => {
  const suit = [1, 2, 3, 4, 5].map(part => piece(part));
  const { role } = await enterWith({
    worn: [...suit, piece(6), piece(7)],
    first: { strong: 2, holes: [{ hole_id: 1, gem_id: chip(3) }] },
  });
  // String joins the attribute list with commas, so '1,1450,2,1300' reads as attribute 1 with 1450
  // and attribute 2 with 1300.
  const sum = (part: number, ...how: boolean[]) =>
    String(equipment().GetEquipAttrMaintainStone(equipment().getCurEquipByPart(part)!, ...how));
  // Asked twice on purpose: a sum written back into shared data would come out higher the second
  // time.
  expect([sum(1), sum(1)]).toEqual(['1,1450,2,1300', '1,1450,2,1300']);
  // Part 1 belongs to the suit of five and reads 1320, a tenth above the 1200 that parts 6 and 7
  // show.
  expect([1, 6, 7].map(part => sum(part, false, false, true))).toEqual([
    '1,1320,2,1320',
    '2,1200,4,1200',
    '2,1200,6,1200',
  ]);
  expect([equipment().GetTotleGemstoneLv(), equipment().GetMinStageWear()]).toEqual([3, 1]);

  const whole = role.power;
  role.equipment[4].cfg_id = piece(5, 1, 4);
  // The changed fifth piece also breaks the suit. Five pieces with twice 1200 each had gained 240
  // apiece, and losing that costs the 1200 at the end, 5000 in all.
  expect(whole - role.power, 'the fifth piece, its grade and a tenth of five pieces').toBe(800 + 3000 + 1200);
});

test('caps, tiers and stages at their edges', async () => {
  await enterWith({ level: 10, spray: 99999 });
  const rules = equipment();
  const cap = rules.maxMaintainLv!;
  // Looks up the price of a level and checks it for that same level. With spray in plenty, the cap
  // alone decides.
  const check = (level: number) => rules.CheckMaintainConsume(rules.GetMaintainConsume(level), level);
  expect([0, cap - 1, cap].map(check)).toEqual([MaintainCheck.Possible, MaintainCheck.Possible, MaintainCheck.AtCap]);

  // Gives the thresholds of the tier reached and of the next one, null where there is none: 59 has
  // reached nothing yet, and 360 has nothing above it.
  const tiers = (total: number) =>
    [false, true].map(next => rules.GetTotleAttrCfg(total, EnumTotleAttrViewType.Maintain, next)?.minLv ?? null);
  expect([59, 60, 360].map(tiers)).toEqual([
    [null, 60],
    [60, 120],
    [360, null],
  ]);
  expect([9, 10, 39, 40].map(level => rules.LvToMaxStageNum(level))).toEqual([1, 2, 3, 3]);

  // Follows a fusion through both steps: the first call names part, star and colour of the result,
  // the second finds the pieces that match. Colour 4 with two stars gives a red piece of two
  // stars, colour 5 one of three, and from three stars nothing follows.
  const target = (star: number, color: number) => {
    const [part, nextStar, red] = rules.GetComposeEquipType(3, star, color);
    return rules.GetComposeTargetEquipAll(red, 2, 1, nextStar, part).map(({ id }) => id);
  };
  expect([target(2, 4), target(2, 5), target(3, 5)]).toEqual([[piece(3, 2, 5, 2)], [piece(3, 2, 5, 3)], []]);
});
