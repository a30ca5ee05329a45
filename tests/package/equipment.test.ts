/*
 * Tests the bookkeeping of equipment: which piece is worn, which lies in the bag, when a new one
 * is offered, and how slots and suits follow from that. Pieces and positions are made by hand and
 * fed to the manager as lists from the server would be. `places` then reads the whole state back
 * through the manager's getters, while offers and chat lines are collected in `heard`. The manager
 * is shared, so it is emptied before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Debug } from '../../src/Common';
import { banquets } from '../../src/Modules/Boss/BossManager';
import { ChatManager } from '../../src/Modules/Chat/ChatManager';
import { Global } from '../../src/Modules/Common/Global';
import { equipment } from '../../src/Modules/Equipment/EquipmentManager';
import { EquipSuitInfo } from '../../src/Modules/Equipment/EquipSuitInfo';
import { p_equip, p_equip_pos } from '../../src/Modules/Net/Proto';
import { QuickUse } from '../../src/Modules/UIUpPanel/QuickUse';
import { useTables } from '../views/fixture';

useTables();

/** What the player hears of, in order. */
let heard: string[] = [];
const offers = { AddShowItem: (item: any) => heard.push(`offer ${item.equipId}`), UpdateShow() {} };
vi.spyOn(QuickUse, 'Ins', 'get').mockReturnValue(offers as any);
vi.spyOn(ChatManager.prototype, 'addSystemMsg').mockImplementation(text => heard.push(text));

const [microphone, betterMicrophone, girlsMicrophone, soundCard] = [2110140, 2110151, 2210153, 2120140];
const piece = (id: number, cfg_id: number, pos_id = 0) => Object.assign(new p_equip(), { id, cfg_id, pos_id });
const at = (pos_id: number, id: number, strong = 0) => Object.assign(new p_equip_pos(), { pos_id, id, strong });

/** For each piece every place where it stands: its part, "bag" in front while it isn't worn. */
function places() {
  const found: Record<number, string> = {};
  const note = (id: number, place: string) => {
    // Places are appended, not overwritten, so a piece that is both worn and in the bag shows up
    // as, say, "1bag1" and fails the comparison.
    found[id] = `${found[id] ?? ''}${place}`;
  };
  for (const part of equipment().allEquipParts) {
    const worn = equipment().getCurEquipByPart(part);
    if (worn) note(worn.equipId, `${part}`);
    for (const { equipId } of equipment().getEquipListByPart(part)) note(equipId, `bag${part}`);
  }
  return found;
}

beforeEach(() => {
  Debug.IsShowLog = false;
  Global.role_base = { sex: 1 } as any;
  Global.level = 10;
  equipment().CleanData();
  heard = [];
});

test('every piece stands in exactly one place', () => {
  // Piece 4 has the unknown configuration 999 and must appear nowhere, without harm to the others.
  equipment().addEquipmentList([piece(1, microphone, 1), piece(2, microphone), piece(3, soundCard), piece(4, 999)]);
  expect(places()).toEqual({ 1: '1', 2: 'bag1', 3: 'bag2' });

  equipment().addEquipment(piece(5, soundCard));
  // The same id comes again with another configuration, so piece 5 has to leave the list of part 2
  // when it enters that of part 1.
  equipment().addEquipment(piece(5, microphone));
  expect(places()).toEqual({ 1: '1', 2: 'bag1', 3: 'bag2', 5: 'bag1' });

  for (const _again of [1, 2]) {
    // Sent twice, because a repeated update must neither swap the pieces back nor list one of them
    // twice.
    equipment().updateCurEquipment([at(1, 2), at(2, 3)]);
    expect(places()).toEqual({ 1: 'bag1', 2: '1', 3: '2', 5: 'bag1' });
  }

  // Of a list that puts pieces on wrong parts, only how the parts are strengthened holds.
  equipment().updateCurEquipment([at(1, 3), at(2, 2, 7), at(3, 99)]);
  // Piece 3 belongs to part 2 and piece 2 to part 1, and there is no piece 99. None is put on, and
  // the two worn until now return to the bag.
  expect(places()).toEqual({ 1: 'bag1', 2: 'bag1', 3: 'bag2', 5: 'bag1' });
  expect(equipment().MaintainInfo(2)!.lv).toBe(7);
});

test('a new piece is offered when the role can wear it and gains by it', () => {
  equipment().addEquipmentList([piece(1, microphone, 1)]);
  // All three share the id 2, each replacing the one before. The first equals what is worn and the
  // second does not suit a role of sex 1, so a single offer is left, for the better one.
  for (const cfg_id of [microphone, girlsMicrophone, betterMicrophone]) equipment().addEquipment(piece(2, cfg_id));
  expect(heard.filter(text => text.startsWith('offer'))).toEqual(['offer 2']);
  expect(heard[0]).toBe('你获得新设备<#ef7203>入门麦克风</>');

  const boss = banquets();
  vi.spyOn(boss, 'isInSettle', 'get').mockReturnValue(true);
  // While the banquet is being settled, the new piece waits in `equipTipList`.
  equipment().addEquipment(piece(3, betterMicrophone));
  expect(boss.equipTipList.map(equip => equip.equipId)).toEqual([3]);
});

test('chip slots open with the level, and a suit counts what is worn', () => {
  equipment().updateCurEquipment([at(1, 0)]);
  // An open, empty slot reads 0 and a closed one -1. Level 10 opens index 1 and level 15 index 2
  // as well; index 0 stays -1 in both.
  expect(equipment().GetPartGemstoneInfo(1)!.GemstoneIDs).toEqual([-1, 0, -1, -1, -1, -1, -1]);
  Global.level = 15;
  equipment().EventRoleLvChangeCB();
  expect(equipment().GetPartGemstoneInfo(8)!.GemstoneIDs).toEqual([-1, 0, 0, -1, -1, -1, -1]);

  // Gives the configurations 2110151 to 2150151, one for each part from 1 to 5. The instance id
  // equals the part, which lets the position list below use it for both.
  const red = [1, 2, 3, 4, 5].map(part => piece(part, 2100151 + part * 10000, part));
  equipment().addEquipmentList(red);
  equipment().updateCurEquipment(red.map(({ id }) => at(id, id)));
  const suit = equipment().suitInfos[1];
  expect([suit.PartCount, suit.CurBasicAddPercent]).toEqual([5, 0.1]);
  expect(new EquipSuitInfo(1).Cfg).toBe(suit.Cfg);
  // The last line of the suit's text tells the bonus: 0.1 is written as +10%, in the "on" colour
  // because the five worn pieces reach it.
  expect(suit.GetAttrHtmlTxts('on', 'off').at(-1)).toBe(
    "<font style='fontSize:22' color='on'>&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;基础属性</font>" +
      "&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;&nbsp;<font style='fontSize:22' color='on'>+10%</font>",
  );
});
