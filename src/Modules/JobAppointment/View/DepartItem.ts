/*
 * Draws a department's level, bonuses, prices and staff on nodes found by path, and turns its two
 * buttons into opening the chart or asking the server for the next level. SetData is the single
 * entry for new data and redraws everything. A successful level-up is not handled at the click: it
 * is noticed when later data carries a higher level than the one shown last, and then celebrated.
 */
import { getInstance } from '../../../Common';
import { popIn } from '../../../Core/View/motion';
import { views } from '../../../Core/View/UIManager';
import { type Label, type SkeletonPlayer, type Sprite, Tween } from '../../../engine';
import { CommonItemNode } from '../../CardFight/CommonUse/CommonItemNode';
import { CommonViewObj } from '../../CardFight/CommonUse/CommonViewObj';
import { EnumSoundType } from '../../Common/enums';
import { jumpForJoy } from '../../Common/nodes/jumpForJoy';
import { config } from '../../Config/ConfigManager';
import type { Attribute, Cost } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { chartOrder, type EnumDepartType } from '../enums';
import { company } from '../JobAppointManager';
import { JobAppointModel } from '../JobAppointModel';
import type { JobDepartData } from '../JobDepartData';
import { DepartStructureView } from './DepartStructureView';
import { showFigure, showHeld } from './staff';

/**
 * Shrinks the shared item node to fit the price box. It is set again after each fill.
 */
const priceScale = 0.65;
/** How the names of the nodes of the first and the second price end. */
const priceEndings = ['1', ''];
/** What those at the desks do. */
const habits = ['idle', 'work', 'work'];

/** A bonus of a level. */
class AttrItem extends CommonViewObj {
  SetData(attribute: Attribute | undefined) {
    // A level with fewer bonuses than lines passes undefined, and the spare line is hidden rather
    // than left with its old text.
    this.Show(!!attribute);
    if (!attribute) return;
    const [effectId, value] = attribute;
    const name = config().GetConfigByIdAync('effect', effectId)?.name ?? '';
    this.RootNode.findChild<Label>('TxtName').text = `主角${name}:`;
    this.RootNode.findChild<Label>('TxtVal').text = `+${value}`;
  }
}

/** A floor of the tower: a department with its staff at work, and what its next level brings and costs. */
export class DepartItem extends CommonViewObj {
  private data: JobDepartData | null = null;
  /** The level that showed last, if the server had told it. */
  private shownLevel: number | undefined;

  constructor(
    rootNode: Sprite,
    readonly departType: EnumDepartType,
  ) {
    super(rootNode);
  }

  protected override Init() {
    this.find('BtnDepart').on('click', this, this.OnBtnDetailCB);
    this.find('nextLevelBox/BtnLvUp').on('click', this, this.OnBtnLvUpCB);
  }

  SetData(data: JobDepartData | null) {
    // Stored even when the rest is skipped, so the level-up click judges the newest data and does
    // nothing while there is none.
    this.data = data;
    if (!data?.Cfg) return;
    this.find<Label>('TxtDepartName').text = data.name;
    this.find<Label>('TxtLv').text = `Lv${data.lv}`;
    this.find('nextLevelBox').visible = !data.isAtTop;
    this.find('maxImg').visible = data.isAtTop;
    // The red point and the grey button follow the same test: below the top level, with a row for
    // the level, and no price lacking.
    this.find('nextLevelBox/imgLevelUpRedPoint').visible = data.canLevelUp;
    this.find('nextLevelBox/BtnLvUp').gray = !data.canLevelUp;
    this.find('BtnDepart/imgAppointRedPoint').visible = company().canAppoint(this.departType);
    this.showBonuses('AttrItem', data.lv);
    this.find('noBonus').visible = !data.Cfg.attrs.length;
    // Above the top level there may be no row; both lines are then hidden.
    this.showBonuses('nextLevelBox/LevelUpAttrItem', data.lv + 1);
    this.showPrices(data.Cfg.uplev_cost);
    this.showStaff(data);
    // With no remembered level the comparison is data.lv > data.lv, which is false, so the first
    // real data never celebrates. A remembered 3 followed by 4 does.
    if (data.lv > (this.shownLevel ?? data.lv)) this.celebrate();
    // Takes the server's own value instead of lv, which reads 0 before the server has told
    // anything. Remembering that 0 would make the arrival of level 3 look like a rise.
    this.shownLevel = data.p_comp_unit?.lev;
  }

  OnBtnDetailCB() {
    views().openView(DepartStructureView, [this.departType]);
  }

  OnBtnLvUpCB() {
    if (!this.data?.Cfg) return;
    const lacking = this.data.lackingCost;
    // Names only the first price that falls short; its second entry is the goods id.
    if (lacking) Tips.ShowTip(`${bag().GetGeneralBaseCfg(lacking[1])?.name ?? ''}数量不足`);
    else getInstance(JobAppointModel).m_comp_unit_uplev_tos(this.departType);
  }

  private showBonuses(path: string, level: number) {
    const attrs = company().GetDepartLvCfg(this.departType, level)?.attrs;
    // The first bonus goes to the node named by the path, the second to the same name with 1
    // added. A third would not be shown.
    for (const [i, line] of [path, `${path}1`].entries()) new AttrItem(this.find(line)).SetData(attrs?.[i]);
  }

  private showPrices(prices: Cost[]) {
    // Both prices are drawn or neither: with fewer than two, the nodes keep their earlier content.
    if (prices.length < priceEndings.length) return;
    for (const [i, ending] of priceEndings.entries()) {
      // The first price uses names such as NodeItem1, the second the bare NodeItem.
      const node = <T extends Sprite>(name: string) => this.find<T>(`nextLevelBox/${name}${ending}`);
      const { Item } = new CommonItemNode(node('NodeItem'));
      Item.setDataByTypeId(prices[i][1]);
      Item.scaleX = Item.scaleY = priceScale;
      showHeld(prices[i], node('itemTxt_left'), node('itemTxt_right'));
    }
  }

  /** There are only a few desks: those with the highest posts sit at them. */
  private showStaff(data: JobDepartData) {
    // Vacant posts give 0 and are dropped, so the staff close ranks: holders 0, 12, 0, 7 fill the
    // first two desks with 12 and 7. Desks left over get 0.
    const staff = chartOrder.map(post => data.GetPostCardIDByIndex(post)).filter(Boolean);
    for (const [i, figure] of this.figures.entries()) showFigure(figure, staff[i] ?? 0, habits[i]);
  }

  private celebrate() {
    const [shine, words] = [this.find('shine'), this.find('words')];
    // Both were faded to 0 by the previous celebration and must be made visible again first.
    shine.alpha = words.alpha = 1;
    Tween.to(shine, { alpha: 0 }, 1400, { replace: true });
    popIn(words, 0);
    // The words outlast the shine slightly: they start to fade at 1300 and are gone at 1600, while
    // the shine ends at 1400.
    Tween.to(words, { alpha: 0 }, 300, { delay: 1300 });
    for (const [i, figure] of this.figures.entries()) jumpForJoy(figure, habits[i]);
    sounds().PlaySound(EnumSoundType.OccupationPromote);
  }

  /** The figures at the desks, the head of the department first. The layout has them in the opposite order. */
  private get figures(): SkeletonPlayer[] {
    // toReversed gives a copy. Reversing in place would change the layout's own child list, and
    // the desks would swap at each call.
    return (this.find('seats/staff').children as SkeletonPlayer[]).toReversed();
  }

  /**
   * The type argument is a cast that nothing checks; the caller must name the type the node really
   * has.
   */
  private find<T extends Sprite = Sprite>(path: string): T {
    return this.RootNode.findChild<T>(path);
  }
}
