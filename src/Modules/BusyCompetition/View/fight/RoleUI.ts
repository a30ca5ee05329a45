/*
 * Writes a unit's data into the nodes of one fighter's panel and keeps its row of item icons. The
 * slider holds the hit points that the text repeats and that `Fighter` reads back as its `hp`.
 * Icons are made when needed and then reused, hidden when they have nothing to show. A click is
 * resolved through `itemIDs`, by the icon's index.
 */
import { GetChildGlobalPos, tell } from '../../../../Common';
import { loadPicture } from '../../../../Core/Loader/ImgLoader';
import { type Label, type Picture, Point, type Sprite, set } from '../../../../engine';
import { CommonViewObj } from '../../../CardFight/CommonUse/CommonViewObj';
import { FightScoreSlider } from '../../../CardFight/CommonUse/FightScoreSlider';
import { config } from '../../../Config/ConfigManager';
import type { ItemCount, p_biz_unit } from '../../Data/records';
import { SkillItem } from '../SkillItem';
import { EventClickRoleItemIcon } from './events';
import { showItemIcon } from './items';

const icons = { perLine: 4, step: 45, scale: 0.4 };

/** The panel below a fighter: head, name, bar, and the items used. */
export class RoleUI extends CommonViewObj {
  readonly Slider = new FightScoreSlider(this.RootNode.findChild('SliderHp'), 'ProgressFront', 200, 22);
  itemIDs: number[] = [];
  private readonly _buffItems: SkillItem[] = [];

  constructor(
    root: Sprite,
    readonly isLeft: boolean,
  ) {
    super(root);
  }

  SetData(unit: p_biz_unit) {
    this.write('TxtName', unit.name);
    this.write('TxtPower', unit.hp_max);
    this.write('TxtLv', unit.lev);
    const hero = config().GetConfigByIdAync('CreateRole', unit.hero_id, 'id', false);
    if (hero) loadPicture(this.RootNode.findChild<Picture>('ImgRole'), hero.icon);
    this.SetDataHpItem(unit);
    this.Show(true);
  }

  /**
   * The slider is set first because the text is built from its two numbers.
   */
  SetDataHpItem({ hp, hp_max }: p_biz_unit) {
    this.Slider.MaxNum = hp_max;
    this.Slider.Num = hp;
    this.SetTxtSliderHp();
  }

  /** Without a text, what the bar shows. */
  SetTxtSliderHp(txt?: string) {
    // An empty text counts as none.
    this.write('TxtHp', txt || `${this.Slider.Num}/${this.Slider.MaxNum}`);
  }

  /**
   * Keeps the IDs for later clicks. `ShowBuffItem` alone changes the icons but not `itemIDs`, so
   * its items must keep the same order.
   */
  ShowBuffByItemID(ids?: number[] | null) {
    this.itemIDs = ids ?? [];
    this.ShowBuffItem(this.itemIDs.map(id => ({ id, count: 1 })));
  }

  /** An item that is used up leaves its place empty. */
  ShowBuffItem(items: ItemCount[]) {
    while (this._buffItems.length < items.length) this.addIcon();
    for (const [i, { spRoot, imgSkill }] of this._buffItems.entries()) {
      // For an icon beyond the list the count is undefined, and the comparison gives false, which
      // hides it.
      spRoot.visible = items[i]?.count > 0;
      if (spRoot.visible) showItemIcon(imgSkill, items[i].id);
    }
  }

  ChangeBufIconsShow(isShow: boolean) {
    this.RootNode.findChild('BuffNode').visible = isShow;
  }

  /** They line up from the middle of the screen outwards. */
  private addIcon() {
    const index = this._buffItems.length;
    const icon = new SkillItem(this.RootNode.findChild('BuffNode'));
    // The sixth icon, index 5, is second in the second line: x is -45 on the left side or 45 on
    // the right, and y is 45.
    const x = (index % icons.perLine) * (this.isLeft ? -icons.step : icons.step);
    const y = Math.floor(index / icons.perLine) * icons.step;
    set(icon.spRoot, { x, y, scaleX: icons.scale, scaleY: icons.scale });
    // The index is bound once, so an icon must keep its place in `_buffItems`.
    icon.imgBg.on('click', this, this.OnClickItemIcon, [index]);
    this._buffItems.push(icon);
  }

  private OnClickItemIcon(index: number) {
    if (index >= this.itemIDs.length) return;
    const { x, y } = GetChildGlobalPos(this._buffItems[index].spRoot);
    tell(EventClickRoleItemIcon, [this.itemIDs[index], new Point(x + 20, y + 40)]);
  }

  private write(name: string, text: string | number) {
    this.RootNode.findChild<Label>(name).text = text;
  }
}
