import { ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { set } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Sex } from '../../Common/enums';
import { EquipItemVo } from '../../Package/EquipItemVo';
import { EnumBtnsViewType, type EnumTipBtnType } from '../../Package/enums';
import { BtnItem } from '../../Package/View/BtnItem';
import { TipBtns } from '../../Package/View/TipBtns';
import { equipment } from '../EquipmentManager';
import { EnumEquipTipAttr } from '../enums';
import { changeBy, isTooEarly, nextSuit } from '../rules/wearing';
import { levelText, showName, showPower, showWorn } from './comparing';
import { EquipItem } from './EquipItem';
import { TipAttr } from './TipAttr';
import { tipSections } from './tipSections';

type WornTip = ui.Equipment.PopviewWearEquipTipUI;
type ComparingTip = ui.Equipment.PopviewGetNoWearEquipTipUI;

/** In what the four tips differ. */
interface Traits {
  /** Its kind of buttons; `Equip_NoGot` has none, and shows a mere type of piece. */
  kind: EnumBtnsViewType;
  excluded?: EnumTipBtnType[] | null;
  /** The refine level of somebody else's part, and what refreshing has drawn for it. */
  refine?: number;
  refreshed?: number[];
}

const { BaseAttr, AddAttr, StoneAttr } = EnumEquipTipAttr;
const valueColors: Record<'owned' | 'mere', Partial<Record<EnumEquipTipAttr, string>>> = {
  owned: { [BaseAttr]: '#8d97c0', [AddAttr]: '#8d97c0', [StoneAttr]: '#42c7ff' },
  mere: { [BaseAttr]: '#c0f4ff', [AddAttr]: '#23df54' },
};

/** By the sign of the difference in power, from -1. */
const verdicts = [
  { words: '人气下降', color: '#ff7b8c' },
  { words: '人气相同', color: '#d9c6ff' },
  { words: '人气提升', color: '#5ff0a8' },
];

const firstSectionY = 9;
const sectionGap = 10;
/** Where the lowest button lies. */
const buttonsAt = { x: 518, y: 986 };

/** The piece with this instance id, or else one to look at. */
export const pieceOf = (equipId: number, typeId: number) =>
  equipment().getEquipById(equipId) ?? EquipItemVo.ofType(typeId);

/** The buttons of a piece that the player doesn't wear. */
export const spareKind = (piece: EquipItemVo) =>
  piece.isBind ? EnumBtnsViewType.Equip_NoWearGotBind : EnumBtnsViewType.Equip_NoWearGotNotBind;

/** Fills one of the four tips with a piece, and makes it the tip whose buttons count until it ends. */
export class TipCard {
  readonly buttons: TipBtns | null;
  private readonly sections: { node: TipAttr; lines: (typeof tipSections)[number]['lines'] }[];

  constructor(
    private view: WornTip | ComparingTip,
    readonly curEquipItem: EquipItemVo,
    private traits: Traits,
  ) {
    this.sections = tipSections
      .filter(({ kind }) => kind !== StoneAttr || this.isWorn)
      .map(({ kind, title, lines }) => ({ node: this.addSection(kind, title), lines }));
    this.buttons = this.isMere ? null : this.addButtons();
    view.PanelAttr.vScrollBar.wheel = false;
    view.bg_mask.on('click', view, view.close, [true]);
    this.showHead();
    this.showPicture();
    if ('wornContainer' in view) this.compare(view);
    this.refreshData();
    this.register();
  }

  private get isWorn() {
    return this.traits.kind === EnumBtnsViewType.Equip_WearTip;
  }

  private get isMere() {
    return this.traits.kind === EnumBtnsViewType.Equip_NoGot;
  }

  /** Draws what depends on how the part is strengthened. */
  refreshData() {
    const { view, curEquipItem: piece } = this;
    const refine = this.traits.refine ?? equipment().getRefineInfo(piece.pos)?.level ?? 0;
    view.refineLine.visible = !this.isMere;
    view.txt_stageLv.text = `${refine}/${equipment().getEquipMaxRefineLevel(piece.step)}`;
    let y = firstSectionY;
    for (const { node, lines } of this.sections) {
      node.showLines(lines(piece, this.traits.refreshed));
      node.RootNode.y = y;
      y = node.UIDownPosY() + sectionGap;
    }
    view.extent.height = y;
    view.PanelAttr.refresh();
  }

  /** Only one tip shows. It names its piece again, as another tip may have been asked for while it loaded. */
  private register() {
    const { view } = this;
    equipment().equipTipView?.close();
    equipment().equipTipView = view;
    equipment().equipTipEquipVol = this.curEquipItem;
    view.frame.onDispose = () => {
      if (equipment().equipTipView === view) equipment().equipTipView = null;
    };
  }

  private addSection(kind: EnumEquipTipAttr, title: string) {
    const node = ViewUtil.CloneViewComp(ui.Equipment.PopviewWearEquipTipUI, 'AttrItem');
    const section = new TipAttr(this.view.PanelAttr.addChild(node));
    const color = valueColors[this.isMere ? 'mere' : 'owned'][kind];
    section.txtTitle.text = title;
    if (color) section.txtVal.color = color;
    section.Show(true);
    return section;
  }

  private addButtons() {
    const buttons = this.view.frame.addChild(set(new TipBtns(), buttonsAt));
    buttons.onInit();
    buttons.onShow();
    buttons.UpdateBtns(this.traits.kind, this.curEquipItem.id, this.traits.excluded);
    return buttons;
  }

  private showHead() {
    const { view, curEquipItem: piece } = this;
    const whose = piece.sex === 0 ? '通用' : piece.sex === Sex.man ? '男士' : '女士';
    if (!this.isMere) loadPicture(view.bg_type, `Equipment/pz_${piece.color}.png`);
    view.itemContainer.addChild(new EquipItem(false)).SetEquip(piece);
    showName(view.txt_name, piece);
    view.txt_levelLimit.text = levelText(piece);
    view.txt_levelLimit.visible = this.isWorn || isTooEarly(piece);
    if (this.isWorn) view.txt_levelLimit.color = isTooEarly(piece) ? '#ff0000' : '#23df54';
    // What nobody owns yet is neither: that depends on where it comes from.
    view.txt_bind.text = piece.equipId ? (piece.isBind ? '已绑定' : '未绑定') : '';
    view.txt_power.text = piece.power;
    view.txt_sex_type.text = whose + (CommonEnum.equipmentPart2Str[piece.pos] ?? '');
  }

  /** As large as the buttons below it allow. */
  private showPicture() {
    const { display, picture, PanelAttr } = this.view;
    const bottom = buttonsAt.y - ((this.buttons?.showBtns.length ?? 0) - 1) * BtnItem.step;
    display.y = (PanelAttr.y + bottom) / 2;
    display.scaleX = display.scaleY = Math.min(1, (bottom - PanelAttr.y) / display.height);
    loadPicture(picture, this.curEquipItem.icon);
  }

  private compare(view: ComparingTip) {
    const piece = this.curEquipItem;
    const wornPower = showWorn(view, piece.pos)?.power ?? 0;
    const [gain, most] = [changeBy(piece), Math.max(piece.power, wornPower, 1)];
    const { words, color } = verdicts[Math.sign(gain) + 1];
    showPower(view, piece);
    view.wornBar.setValue(wornPower / most);
    view.wornPower.text = wornPower;
    view.ownBar.setValue(piece.power / most);
    view.ownPower.text = piece.power;
    view.verdict.text = words;
    view.gain.text = gain < 0 ? gain : `+${gain}`;
    view.gain.color = color;
    // The first piece of a better suit may cost more than it brings.
    view.gainNote.text = gain < 0 && changeBy(piece, nextSuit()) > 0 ? '整套换上更强' : '含套装、洗炼';
    view.gainNote.visible = gain !== piece.power - wornPower;
  }
}
