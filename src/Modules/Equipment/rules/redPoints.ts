/** Which pages of the equipment screen are open, and on which something waits. */
import { Global } from '../../Common/Global';
import { config } from '../../Config/ConfigManager';
import type { Cost, equip } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { stages } from '../../PVE/PVEManager';
import { EquipmentManager, equipment } from '../EquipmentManager';
import { EnumViewType, hardwareParts, MaintainCheck } from '../enums';
import * as chips from './chips';
import * as maintaining from './maintaining';
import { isSpare, savedRecycleFilter } from './recycling';
import * as refining from './refining';
import { gainOf, isTooEarly, nextSuit } from './wearing';

/** The kinds of condition that open a page. */
const roleLevel = 1;
const stage = 2;

const recycleEntry = 310;
/** From so many spare pieces on, a red point calls for recycling. */
const worthRecycling = 5;

const wornParts = () => equipment().allEquipParts.filter(part => equipment().getCurEquipByPart(part));
const holds = (cost?: Cost) => !!cost && bag().GetItemCountByItemArr(cost, false) >= cost[2];

export function isPageOpen(page: EnumViewType): boolean {
  const [kind, value = 0] = equipment().equipBtnUnlockLvs[page] ?? [];
  if (kind === roleLevel) return value <= Global.level;
  return kind === stage && !!stages().GetStageStatusById(value);
}

export function isRecyclingOpen(): boolean {
  const entry = config().GetConfigByIdAync('MainUI', recycleEntry);
  return Global.level >= (entry?.condition[1] ?? Infinity);
}

export function hasSpares(): boolean {
  if (!isRecyclingOpen()) return false;
  const filter = savedRecycleFilter();
  const inBag = equipment().getEquipListByPart(0);
  return inBag.filter(piece => isSpare(piece, filter)).length >= worthRecycling;
}

/** The bag holds something for this part that the role can wear, and would gain by. */
export function hasBetter(part: number): boolean {
  const beside = nextSuit();
  const inBag = equipment().getEquipListByPart(part);
  return inBag.some(piece => !isTooEarly(piece) && gainOf(piece, beside) > 0);
}

const canMaintain = (part: number) => maintaining.checkPart(part) === MaintainCheck.Possible;

export function canImproveChips(part: number): boolean {
  const info = equipment().GetPartGemstoneInfo(part);
  return !!info?.GemstoneIDs.some(state => chips.hasUseFor(state, info.stoneType));
}

function someSoftware(test: (row: equip) => boolean): boolean {
  return equipment().specialPartIds.some(part => {
    const row = equipment().getEquipmentCfg(equipment().getCurEquipByPart(part)?.id ?? 0);
    return !!row && test(row);
  });
}

function canRaiseStage({ color, step, sex, star, pos, upstep_cost }: equip): boolean {
  const [next] = equipment().GetComposeTargetEquipAll(color, step + 1, sex, star, pos);
  return !!next && !isTooEarly(next) && holds(upstep_cost?.[0]);
}
const canRaiseStar = (row: equip) =>
  row.star < EquipmentManager.EquipMaxStar && holds(row.upstar_metas?.[0]) && holds(row.upstar_cost?.[0]);

/** The other pages never have a red point. */
const checks = new Map<EnumViewType, () => boolean>([
  [EnumViewType.Gemstone, () => wornParts().some(canImproveChips)],
  [EnumViewType.EquipRefine, () => hardwareParts.some(part => refining.isPossible(part))],
  [EnumViewType.Maintain, () => wornParts().some(canMaintain)],
  [EnumViewType.Equip, () => equipment().allEquipParts.some(hasBetter) || hasSpares()],
  [EnumViewType.DeviceStageUp, () => someSoftware(canRaiseStage)],
  [EnumViewType.DeviceStarUp, () => someSoftware(canRaiseStar)],
]);

/** Also draws the result on the tab of the page. */
export function checkPage(page: EnumViewType): boolean {
  const waits = checks.get(page)?.() ?? false;
  equipment().redPointStates[page] = waits;
  equipment().equipView?.UpdateBtnsRedPoint();
  return waits;
}

export function checkOpenPages(): boolean {
  return [...checks.keys()].filter(isPageOpen).map(checkPage).includes(true);
}
