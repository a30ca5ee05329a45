import { bus, getInstance } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import { type Label, RichText, type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import { AnimatorPool } from '../../CardFight/CommonUse/AnimatorPool';
import { EquipmentRecycleView } from '../../CardRecycle/View/EquipmentRecycleView';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { icons } from '../../Common/links/icons';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { showRules } from '../../Common/texts/showRules';
import { commonValue } from '../../Config/commonValue';
import type { Attribute, Price } from '../../Config/Tables';
import { mainUi } from '../../MainUI/MainUiManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { EquipmentManager, equipment } from '../EquipmentManager';
import { EquipmentModel } from '../EquipmentModel';
import { MaintainCheck } from '../enums';
import { equipmentEvents } from '../events';
import { checkPart, priceOfAll } from '../rules/maintaining';
import { affords, benchSlot, PartRack, PartSlot } from './PartSlot';
import { cheer } from './workbench';

const rulesRow = 142;
/** In a request: every part on which something is worn. */
const allParts = 0;

/** Rows of `Animation`. */
const benchEffect = { id: 200, pivot: 150, frames: 15 };
const slotEffect = { id: 199, pivot: 63, frames: 5 };

const tones = { level: '#dee9ff', beyond: '#fe5970', quiet: '#969dc9', gain: '#28fd87', plain: '#ffffff' };

const coloured = (text: string, tone: string, size: number) => GameStringUtil.GetColorString(text, tone, size);
const amount = (count: number) => GameStringUtil.GetMoneyFormatZh(count);

function centredText(parent: Sprite, box: { x: number; y: number; width: number; height: number }) {
  return parent.addChild(set(new RichText(), box, { align: 'center' }));
}

/** The page on which spray raises the parts level by level. */
export class Panel_NewEquipMaintain extends ui.Equipment.Panel_NewEquipMaintainUI {
  /** 0 while nothing is worn. */
  private _selectPart = 0;
  private readonly _equipSlots = new PartRack(this.EquipSlots, part => this.OnClickEquipSlot(part), {
    waits: affords('CfgConsumeNext'),
  });
  private readonly _selectEquipSlot = new PartSlot(this.SelectEquip, benchSlot());
  private readonly _mainAttrPre = new MainAttr(this.TxtPreMaintain, 43, tones.quiet);
  private readonly _mainAttrNext = new MainAttr(this.TxtNextMaintain, 392, tones.gain);
  private readonly _maxAllAttr = new MainAttr(this.TxtAllMaxMaintain, 200, tones.quiet);
  private readonly _consumeItems: ConsumeItem[] = [];
  /** What has been asked for and not answered, oldest first. */
  private readonly _preMaintainParts: number[] = [];
  private readonly _animPool = new AnimatorPool();

  override onInit() {
    this.BtnMaintain.on('click', this, this.OnMaintainEquip);
    this.BtnMaintainAll.on('click', this, this.OnMaintainEquipAll);
    this.BtnGetEquip.on('click', this, this.OnGetEquip);
    this.BtnReturn.on('click', this, () => equipment().equipView?.closePage());
    this.ImgIntro.on('click', this, () => showRules(commonValue(rulesRow)));
  }

  override onShow() {
    equipment().UpdateMaintainMaxLv();
    this.UpdateView();
    bus().on(equipmentEvents.MaintainInfoChange, this, this.UpdateViewNotChangeSelect);
    bus().on(CommonEnum.EventKey_PackageItem, this, this.UpdateViewNotChangeSelect);
    bus().on(CommonEnum.EventKey_MarketCostUpdt, this, this.UpdateViewNotChangeSelect);
    // The cap goes by the player's level.
    bus().on(EquipmentManager.EventRoleLvChange, this, this.UpdateViewNotChangeSelect);
    bus().on(equipmentEvents.MaintainResult, this, this.EventMaintainResultCB);
  }

  override onDispose() {
    this._animPool.DestroyAll();
  }

  private UpdateView(selectsDefault = true) {
    this._equipSlots.update();
    this.SelectPart(selectsDefault ? this._equipSlots.firstWorn : this._selectPart);
  }

  /** A page that opened on nothing takes the first piece that is put on. */
  private UpdateViewNotChangeSelect() {
    this.UpdateView(this._selectPart === 0);
  }

  private SelectPart(part: number) {
    this._selectPart = part;
    const piece = this._equipSlots.pieceOn(part);
    const info = piece && equipment().MaintainInfo(part);
    const next = info?.CfgConsumeNext;
    this._equipSlots.select(part);
    this._selectEquipSlot.SetData(piece);
    this.TxtPartName.text = piece ? CommonEnum.equipmentPart2Str[part] : '无';
    this.NodeNoEquip.visible = !info;
    this.NodeAttrs.visible = this.NodeConsume.visible = !!next;
    this.NodeMaxAttrs.visible = this.MaxConsume.visible = !!info && !next;
    if (!info) return;
    this.UpdateAddAttrUI(part, info.lv, !!next);
    // The next tap is paid by the level that it will find.
    const asked = this._preMaintainParts.filter(one => one === part).length;
    this.UpdateConsumeUI((equipment().GetMaintainConsume(info.lv + 1 + asked) ?? next)?.cost ?? []);
    const all = priceOfAll([...this._equipSlots.worn.keys()]);
    this.TxtAllCost.text = all ? `共消耗${amount(all)}` : '';
    this.BtnMaintain.disabled = info.lv >= Global.RoleMaxLev;
    this.BtnMaintain.gray ||= checkPart(part) !== MaintainCheck.Possible;
    this.BtnMaintainAll.gray = this.checkAll() !== MaintainCheck.Possible;
  }

  private UpdateAddAttrUI(part: number, lv: number, hasNext: boolean) {
    const attributesAt = (level: number) => equipment().GetMaintainAddAttrs(part, level) ?? [];
    if (!hasNext) return this._maxAllAttr.SetData(`${lv}/${lv}`, attributesAt(lv));
    const cap = equipment().maxMaintainLv ?? 0;
    this._mainAttrPre.SetData(`${lv}`, attributesAt(lv));
    this._mainAttrNext.SetData(`${lv + 1}`, attributesAt(lv + 1), lv + 1 > cap);
  }

  private UpdateConsumeUI(cost: Price[]) {
    while (this._consumeItems.length < cost.length) this._consumeItems.push(new ConsumeItem(this.Item));
    this._consumeItems.forEach((cell, i) => {
      cell.SetData(cost[i], 100 * i - 50 * (cost.length - 1));
    });
  }

  private OnClickEquipSlot(part: number) {
    if (this._equipSlots.pieceOn(part)) this.SelectPart(part);
    else Tips.ShowTip('未穿戴设备的部位不可保养');
  }

  private OnMaintainEquip() {
    this.MaintainPart(this._selectPart, checkPart(this._selectPart), '保养等级不能超过角色等级');
  }

  private OnMaintainEquipAll() {
    this.MaintainPart(allParts, this.checkAll(), '保养达到当期等级上限');
  }

  /** When no part can rise, the last one says why. */
  private checkAll(): MaintainCheck | undefined {
    const checks = [...this._equipSlots.worn.keys()].map(part => checkPart(part));
    return checks.includes(MaintainCheck.Possible) ? MaintainCheck.Possible : checks.at(-1);
  }

  private MaintainPart(part: number, result: MaintainCheck | undefined, capText: string) {
    if (result === MaintainCheck.LacksFunds) showEquipRecycPop();
    if (result === MaintainCheck.AtCap) Tips.ShowTip(capText);
    if (result !== MaintainCheck.Possible || this.isPriceOld(part)) return;
    if (!getInstance(EquipmentModel).m_equip_strong_tos(part)) return;
    this._preMaintainParts.push(part);
    this.UpdateViewNotChangeSelect();
  }

  /** One part's next levels follow each other as fast as the player taps; all parts wait for a price that is true. */
  private isPriceOld(part: number) {
    return this._preMaintainParts.some(before => before === allParts || part === allParts);
  }

  private EventMaintainResultCB(succ: boolean) {
    const part = this._preMaintainParts.shift() ?? allParts;
    this.UpdateViewNotChangeSelect();
    if (!succ) return;
    cheer(this.worker, EnumSoundType.PropTrainCard);
    this.success.play(0, false);
    if (part !== allParts) return this.playEffect(benchEffect, this.SelectEquip.x, this.SelectEquip.y);
    for (const { RootNode } of this._equipSlots.worn.values()) {
      this.playEffect(slotEffect, RootNode.x + 52, RootNode.y + 60);
    }
  }

  private playEffect({ id, pivot, frames }: typeof benchEffect, x: number, y: number) {
    this._animPool.GetAnimItem().PlayFxById(id, pivot, pivot, x, y, this.NodeFx, 100, frames, 2);
  }

  private OnGetEquip() {
    mainUi().OnClickIcon(icons.Icon_Boss);
  }
}

function showEquipRecycPop() {
  const recycle = () => views().popView(EquipmentRecycleView);
  Alert.ShowAlert('保养喷剂不足, 是否前往设备回收获取？', recycle, '确定', null, '取消');
}

/** A level, and below it what the part has at that level. */
class MainAttr {
  private lines: RichText[] = [];

  constructor(
    private level: Label,
    private x: number,
    private valueTone: string,
  ) {}

  SetData(lvTxt: string, attributes: Attribute[], isBeyondCap = false) {
    this.level.text = lvTxt;
    this.level.color = isBeyondCap ? tones.beyond : tones.level;
    for (let i = this.lines.length; i < attributes.length; i++) {
      this.lines.push(centredText(this.level.parent, { x: this.x, y: 94 + 48 * i, width: 300, height: 22 }));
    }
    this.lines.forEach((line, i) => {
      line.visible = i < attributes.length;
      if (line.visible) line.innerHTML = this.describe(attributes[i]);
    });
  }

  private describe([effect, value]: Attribute) {
    const name = equipment().getAttrCfg(effect)?.name;
    return name ? coloured(name, tones.quiet, 24) + coloured(`+${value}`, this.valueTone, 24) : '';
  }
}

/** A price, with how much spray the player has. */
class ConsumeItem {
  private Item: CommonItem;
  private Txt: RichText;

  constructor(parent: Sprite) {
    this.Item = parent.addChild(new CommonItem(true, 0.8));
    this.Item.lab_num.visible = false;
    this.Txt = centredText(parent, { x: -50, y: 104, width: 200, height: 24 });
  }

  SetData(price: Price | undefined, x: number) {
    this.Item.visible = this.Txt.visible = !!price;
    if (!price) return;
    const [held, need] = [Global.role_attr.assets, price[1]];
    this.Item.x = x;
    this.Item.setDataByArray(price);
    this.Txt.x = x - 50;
    this.Txt.innerHTML =
      coloured(amount(held), held < need ? tones.beyond : tones.plain, 22) +
      coloured(`/${amount(need)}`, tones.plain, 22);
  }
}
