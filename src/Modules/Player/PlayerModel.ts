/*
 * Applies the server's messages about the player to `Global` and `player()`, and then tells the
 * rest of the client through events. `InitTocHandle` ties each message to its handler, while the
 * methods ending in `tos` or `Tos` carry requests the other way. Handlers store the new values
 * before they send events, so a listener can read the current state. Money comes as key and value
 * pairs, which `purses` sorts into fields of `Global.role_attr`.
 */
import { bus, getInstance, tell } from '../../Common';
import { set } from '../../engine';
import { BaseModel } from '../../Manager/BaseModel';
import { CommonEnum } from '../Common/CommonEnum';
import { EnumMoneyType } from '../Common/enums';
import { Global } from '../Common/Global';
import { config } from '../Config/ConfigManager';
import { shops } from '../Dust/DustShopManager';
import { EquipmentManager } from '../Equipment/EquipmentManager';
import { sdk } from '../GameSDK/SDKManager';
import { GMView } from '../GM/View/GMView';
import { login } from '../Login/LoginManager';
import {
  type m_client_award_get_toc,
  m_client_award_get_tos,
  type m_client_award_info_toc,
  type m_client_rename_toc,
  type m_common_add_exp_toc,
  type m_common_attr_notice_toc,
  m_common_complaint_tos,
  type m_common_level_up_toc,
  ProtoId,
  type p_role_attr,
} from '../Net/Proto';
import { act, sendInTurn } from '../Net/send';
import { bag } from '../Package/PackageManager';
import { PackageModel } from '../Package/PackageModel';
import { AwardsTip } from '../TipAlert/AwardsTip';
import { Tips } from '../TipAlert/Tips';
import { renewOwnRecords } from './ownRecords';
import { player } from './PlayerManager';

const { Drills, CompanyFounds, Integration, Diamonds, MarketCost, Wish } = EnumMoneyType;
const { EventKey_MoneyUpdt, EventKey_DustUpdt, EventKey_MarketCostUpdt, EventKey_WishUpdt } = CommonEnum;

/** Where each kind of money is kept, and what is told when it changes. */
const purses: Record<number, [purse: keyof p_role_attr, event: string]> = {
  [Drills]: ['diamond', EventKey_MoneyUpdt],
  [CompanyFounds]: ['gold', EventKey_MoneyUpdt],
  [Integration]: ['score', EventKey_DustUpdt],
  [Diamonds]: ['diamond_white', EventKey_MoneyUpdt],
  [MarketCost]: ['assets', EventKey_MarketCostUpdt],
  [Wish]: ['wish', EventKey_WishUpdt],
};
/**
 * Fixes the order in which money events go out, whatever order the server lists its changes in.
 */
const moneyEvents = [EventKey_MoneyUpdt, EventKey_DustUpdt, EventKey_MarketCostUpdt, EventKey_WishUpdt];

/** Hears from the server about the player's level, experience, money and name. */
export class PlayerModel extends BaseModel {
  override InitTocHandle() {
    this.AddTocHandle(ProtoId.m_common_level_up_toc, this.OnCommonLevelUpToc);
    this.AddTocHandle(ProtoId.m_common_attr_notice_toc, this.OnCommonAttrNoticeToc);
    this.AddTocHandle(ProtoId.m_common_add_exp_toc, this.OnAddExpToc);
    this.onSuccess(ProtoId.m_client_award_get_toc, this.m_client_award_get_toc);
    this.AddTocHandle(ProtoId.m_client_award_info_toc, this.m_client_award_info_toc);
    this.onSuccess(ProtoId.m_common_complaint_toc, this.m_common_complaint_toc);
    this.AddTocHandle(ProtoId.m_client_rename_toc, this.OnRoleNameChangeToc);
  }

  m_client_award_get_tos(id: number) {
    // The check runs on the client first, so an award that cannot be taken costs no request and
    // only shows a tip.
    if (player().canGetAward(id)) sendInTurn(new m_client_award_get_tos(), { id });
    else Tips.ShowTip('奖励已领');
  }

  /** The server tells the counts unasked. */
  m_client_award_info_tos() {}

  m_common_complaint_tos(type: number, context: string) {
    return act(new m_common_complaint_tos(), { type, context });
  }

  /** Uses up the card that `packageId` names. */
  ChangeRoleNameTos(newName: string, packageId: number) {
    // One card is used, with the new name as the sole extra argument. The result goes back to the
    // caller, which decides by it whether to close its panel; `Global.role_name` changes only in
    // `OnRoleNameChangeToc`.
    return getInstance(PackageModel).UseItemTos(packageId, 1, [newName]);
  }

  private OnCommonLevelUpToc({ level }: m_common_level_up_toc) {
    // Both copies of the level are written before anything is told, since what runs below may read
    // either one.
    Global.level = Global.role_base.level = level;
    bus().event(CommonEnum.EventKey_RoleLevUp, level);
    player().checkOpenFunction();
    bag().offerAtLevel(level);
    sdk().RoleLevUpLog(level, login().curServerId);
    bus().event(EquipmentManager.EventRoleLvChange);
    shops().checksecretInfo();
  }

  private OnCommonAttrNoticeToc({ up }: m_common_attr_notice_toc) {
    // A notice that comes before the attributes exist is dropped whole, with no events.
    if (!Global.role_attr) return;
    const changes = new Set<string>();
    const types: boolean[] = [];
    for (const { key, value } of up ?? []) {
      // A key without a purse is skipped; taking its entry apart on the next line would throw.
      if (!(key in purses)) continue;
      const [purse, event] = purses[key];
      // The value is the new total, not a difference, so it replaces the old one.
      set(Global.role_attr, { [purse]: value });
      changes.add(event);
      // The array is indexed by kind of money and may have holes: a key of 4 alone gives a length
      // of 5. `Integration` is left out, so a notice with nothing else keeps the length at 0 and
      // sends no `EventKey_AllMoneyUpdt`.
      if (key !== Integration) types[key] = true;
    }
    // Events wait until all values are stored, so no listener sees half a notice. `Drills` and
    // `CompanyFounds` changing together give a single `EventKey_MoneyUpdt`, because the set holds
    // it once.
    for (const event of moneyEvents) if (changes.has(event)) bus().event(event);
    if (types.length) bus().event(CommonEnum.EventKey_AllMoneyUpdt, types);
  }

  private OnAddExpToc({ now_exp }: m_common_add_exp_toc) {
    Global.role_base.exp = now_exp;
    tell(CommonEnum.EventKey_RoleExp);
  }

  private m_client_award_get_toc({ id, list }: m_client_award_get_toc) {
    const row = config().GetConfigByIdAync('client_award', id);
    // Without a row there is nothing to show, but the list below is still replaced.
    if (row) AwardsTip.ShowAward(row.awards);
    player().awardList = list;
  }

  private m_client_award_info_toc({ list }: m_client_award_info_toc) {
    player().awardList = list;
  }

  private m_common_complaint_toc() {
    Tips.ShowTip('感谢反馈');
    GMView.ins?.forgetSent();
  }

  private OnRoleNameChangeToc({ name }: m_client_rename_toc) {
    // A message without a name changes nothing and shows no tip.
    if (!name) return;
    Global.role_name = name;
    tell(CommonEnum.EventKey_NameUpdt);
    Tips.ShowTip('改名成功');
    renewOwnRecords();
  }
}
