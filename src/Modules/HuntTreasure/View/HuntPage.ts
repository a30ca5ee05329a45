import { bus, getInstance, StringUtil } from '../../../Common';
import { type ViewClass, views } from '../../../Core/View/UIManager';
import { type Label, type List, type RichText, set } from '../../../engine';
import { BaseItemRender } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { Animator } from '../../Animation/Animator';
import { CommonItemNode } from '../../CardFight/CommonUse/CommonItemNode';
import { FightScoreSlider } from '../../CardFight/CommonUse/FightScoreSlider';
import { CommonEnum } from '../../Common/CommonEnum';
import { ShopType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { HuntTreasure } from '../../Config/Tables';
import { DustShopModel } from '../../Dust/DustShopModel';
import { tellClosed } from '../../TipAlert/tellClosed';
import { EnumHuntType, Glow } from '../enums';
import { HuntTreasureManager, hunts } from '../HuntTreasureManager';
import { HuntTreasureModel } from '../HuntTreasureModel';
import type { TreasureHistoryEntry, TreasureRecord } from '../TreasureRecord';
import { openChest } from './chest';
import { HuntItemKey } from './HuntItemKey';
import { MsgUI_Introduction } from './MsgUI_Introduction';
import { Popview_InteShop } from './Popview_InteShop';
import { AwardItem, black, goodsOf, HuntBtnItem, recordLine, showGlow, TabBtnItem } from './pageItems';

/** All in which the three pages differ, besides their layouts. */
interface Differences {
  type: EnumHuntType;
  /** The row of `Common`. */
  rules: number;
  minAwardTextSize: number;
  /** Its minimum awards come in tiers; those of the others come round again. */
  hasTiers: boolean;
}

const green = '#1f830e';
const limitGlowPlace = { x: -14, y: -13, scaleX: 3.7, scaleY: 3 };
const untouched: TreasureRecord = { times: 0, free: false, state: false };

function limitText({ state, times }: TreasureRecord, needed: number) {
  const { GetColorString, GetWholeHtmlString } = GameStringUtil;
  if (state) return GetColorString('已领取', black, 22);
  if (times >= needed) return GetColorString('可领取', '#ff0000', 22);
  return StringUtil.format(GetWholeHtmlString('再购买{0}次必得', black, 22), GetColorString(needed - times, green, 22));
}

/** One vault: its prizes, the hunts on offer, the two awards for hunting on, and who has found what. */
const huntPage = (
  Layout: typeof ui.HuntTreasur.Panel_HuntEquipUI,
  { type, rules, minAwardTextSize, hasTiers }: Differences,
) =>
  class extends Layout {
    declare ListAwardRecord: List<TreasureHistoryEntry, ui.HuntTreasur.Panel_HuntEquipUI.ListAwardRecord>;
    private _awardItems = this.NodeItems.children.map(node => new AwardItem(node));
    private _btnHunts = this.NodeHuntBtns.children.map(node => new HuntBtnItem(node));
    private _tabBtns = this.NodeRecordType.children.map(
      (node, i) => new TabBtnItem(node, () => this.OnTabRecordType(i)),
    );
    private _huntItemKey = new HuntItemKey(this.ItemKey);
    private _sliderMinAward = new FightScoreSlider(this.NodeMinAward.findChild('Slider'), 'ProgressFront', 206, 17);
    private _minAwardItem = new CommonItemNode(this.NodeMinAward.findChild('Item'));
    private _limitAwardItem = new CommonItemNode(this.NodeLimitAward.findChild('Item'));
    private _limitAwardFx = this.NodeLimitAward.addChildAt(set(new Animator(), limitGlowPlace), 1);
    private _selectTabIndex = 0;

    override onInit() {
      BaseItemRender.setListHandler(this.ListAwardRecord, ({ TxtInfo }, entry) => {
        TxtInfo.innerHTML = recordLine(entry);
      });
      this.BtnIntegration.on('click', this, this.OnClickIntegration);
      this.BtnIntro.findChild('ClickArea').on('click', this, this.OnClickIntro);
      this.NodeLimitAward.findChild('ImgBg').on('click', this, this.OnClickLimitItem);
      this.ClickMask.on('click', this, tellClosed);
      this._huntItemKey.HuntType = type;
      this._huntItemKey.TypeID = hunts().GetHuntCfg(type)?.keyTypeID ?? 0;
      this.UpdateView();
      const { view } = hunts();
      if (view) view.ChildView = this;
    }

    override onShow() {
      bus().on(HuntTreasureManager.EventTreasureInfoUpdate, this, this.EventTreasureInfoUpdateCB);
      bus().on(CommonEnum.EventKey_DustUpdt, this, this.OnIntegUpdate);
      bus().on(CommonEnum.EventKey_PackageItem, this, this.EventKey_PackageItem);
      this.showClosed(true);
      if (this.IsActive()) openChest(this);
    }

    OnClickIntegration() {
      getInstance(DustShopModel).GetShopInfoTos(ShopType.Integration);
      views().popView(Popview_InteShop);
    }

    private OnClickIntro() {
      MsgUI_Introduction.WordInCommonID = rules;
      views().showMessageUI(MsgUI_Introduction);
    }

    private OnClickLimitItem() {
      if (hunts().CanGetLimitAward()) getInstance(HuntTreasureModel).treasure_gift_tos(hunts().huntType);
    }

    private OnTabRecordType(index: number) {
      this._selectTabIndex = index;
      this.UpdateRecordView();
    }

    private EventTreasureInfoUpdateCB(huntType: EnumHuntType) {
      if (huntType !== type) return;
      this.showClosed(false);
      this.UpdateView();
    }

    private showClosed(isClosed: boolean) {
      this.ClickMask.visible = this.NodeHuntBtns.gray = isClosed;
    }

    private EventKey_PackageItem() {
      this._huntItemKey.UpdateView();
    }

    private OnIntegUpdate() {
      this.TxtIntegration.text = String(hunts().points);
    }

    /** Without a record, the page looks as for a player who has never hunted. */
    private UpdateView() {
      const row = hunts().GetHuntCfg(type);
      if (!row) return;
      const record = hunts().GetP_Treasure(type) ?? untouched;
      for (const [i, prize] of row.items.entries()) this._awardItems[i]?.SetData(prize);
      for (const [i, button] of this._btnHunts.entries()) {
        button.SetHuntInfo(row.huntBtnTimes[i], row.huntBtnMoney[i], row.btnCoinWord);
      }
      this._btnHunts[0].ChangeToFree(record.free);
      this._btnHunts[0].CheckRedPoint();
      this.showMinAward(row, record.times);
      this.showLimitAward(row, record);
      this.UpdateRecordView();
      this.OnIntegUpdate();
    }

    private showMinAward({ minAward, minAwardTimes, minAwardNoShowTimes }: HuntTreasure, times: number) {
      this.NodeMinAward.visible = hasTiers || !!minAward;
      const before = hasTiers ? (hunts().GetEquipHuntMinAwardPre(times)?.minAwardTimes ?? 0) : 0;
      const needed = minAwardTimes - before;
      const done = hasTiers ? times - before : times % needed;
      this._sliderMinAward.MaxNum = needed;
      this._sliderMinAward.Num = done;
      const text = this.NodeMinAward.findChild<RichText>('Txt');
      const run = (words: string | number, color: string) =>
        GameStringUtil.GetColorString(words, color, minAwardTextSize);
      text.innerHTML = run(needed - done, green) + run('次后必得', black);
      if (minAward) this._minAwardItem.Item.setDataByArray(minAward);

      text.visible = times < minAwardNoShowTimes;
      this._minAwardItem.Show(text.visible);
      this._sliderMinAward.Show(text.visible);
      this.TxtNoMinAward.visible = !text.visible;
    }

    private showLimitAward({ limitAward, limitAwardTimes }: HuntTreasure, record: TreasureRecord) {
      const node = this.NodeLimitAward;
      node.visible = !!limitAward;
      if (!limitAward) return;
      node.findChild<RichText>('Txt').innerHTML = limitText(record, limitAwardTimes);
      node.findChild<Label>('TxtItemName').text = goodsOf(limitAward[1])?.name ?? '';
      this._limitAwardItem.Item.setDataByArray(limitAward);
      showGlow(this._limitAwardFx, hunts().CanGetLimitAward(type) ? Glow.Button : null);
    }

    private UpdateRecordView() {
      for (const [i, tab] of this._tabBtns.entries()) tab.ChangeSelect(i === this._selectTabIndex);
      const record = hunts().GetP_Treasure(type);
      const mine = record?.my_his?.map(entry => ({ ...entry, name: Global.role_name }));
      const entries = [record?.world_his, mine][this._selectTabIndex] ?? [];
      this.ListAwardRecord.array = entries;
      this.ListAwardRecord.scrollTo(0);
      this.TxtNoRecord.visible = entries.length === 0;
    }
  };

export type HuntPage = InstanceType<ReturnType<typeof huntPage>>;

const { Equip, HuntPrivate, HuntSuper } = EnumHuntType;
const layouts = ui.HuntTreasur;
const differences = {
  equip: { type: Equip, rules: 124, minAwardTextSize: 22, hasTiers: true },
  private: { type: HuntPrivate, rules: 155, minAwardTextSize: 20, hasTiers: false },
  super: { type: HuntSuper, rules: 220, minAwardTextSize: 20, hasTiers: false },
};

export class Panel_HuntEquip extends huntPage(layouts.Panel_HuntEquipUI, differences.equip) {}
export class Panel_HuntPrivate extends huntPage(layouts.Panel_HuntPrivateUI, differences.private) {}
export class Panel_HuntSuper extends huntPage(layouts.Panel_HuntSuperUI, differences.super) {}

const pages: Partial<Record<EnumHuntType, ViewClass>> = {
  [Equip]: Panel_HuntEquip,
  [HuntPrivate]: Panel_HuntPrivate,
  [HuntSuper]: Panel_HuntSuper,
};
export const pageOf = (type: EnumHuntType) => pages[type];
