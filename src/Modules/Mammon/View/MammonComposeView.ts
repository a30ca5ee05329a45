/*
 * Lets the player pick a recipe and gather the components it asks for, then passes both to the
 * model. The recipe's `num` fixes how many of the five boxes are open, and the chosen components
 * fill those boxes from the left. Changes to the choice end in `updateView`, which redraws the
 * whole screen from `selectedTarget` and `selectedComps`. Composing changes nothing here at once:
 * the next data update clears the choice, and celebrates first if the components are gone.
 */
import { bus, Debug } from '../../../Common';
import { views } from '../../../Core/View/UIManager';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { EnumSoundType } from '../../Common/enums';
import { config } from '../../Config/ConfigManager';
import type { mammon_compose } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { sounds } from '../../Sound/SoundManager';
import { Tips } from '../../TipAlert/Tips';
import { MammonManager, temple } from '../MammonManager';
import { isExactly, kindOf, type MammonComponent } from '../records';
import { MammonComposeSelectCompView } from './MammonComposeSelectCompView';
import { MammonComposeSelectTargetView } from './MammonComposeSelectTargetView';
import { addCell, model, Socket, showHelp, socketsOf } from './pieces';

const helpRow = 213;

/** The furnace, in which several components become a better one. */
export class MammonComposeView extends ui.Mammon.Panel_ComposeMammonUI {
  static readonly COMP_BOX_NUM = 5;

  selectedTarget: mammon_compose | null = null;
  selectedComps: MammonComponent[] = [];
  /**
   * Boxes are numbered 0 to 4 on screen, while `selectedComps` starts at the first open box. The
   * offset is worked out at the click, so it follows the recipe of that moment.
   */
  private readonly componentBoxes = socketsOf(this, index => this.onBoxClick(index - this.leftBoxIndex));
  private readonly target = new Socket(this.targetBox);
  private readonly extraItem = this.extraMaterialBox.findChild('itemContainer').addChild(new CommonItem());
  private readonly madeItem = addCell(this.madeContainer);

  /** The open boxes lie in the middle. */
  get leftBoxIndex(): number {
    // With 3 needed, floor((5 - 3) / 2) = 1, so boxes 1 to 3 are open. With 4 needed it is
    // floor(0.5) = 0, and only the last box stays locked.
    return Math.floor((MammonComposeView.COMP_BOX_NUM - this.needed) / 2);
  }

  private get needed(): number {
    return this.selectedTarget?.num ?? 0;
  }

  private get isComplete(): boolean {
    return !!this.selectedTarget && this.selectedComps.length === this.needed;
  }

  override onInit(_recipeId?: number, _componentIds?: number[]) {
    const choose = (recipe: mammon_compose) => this.chooseTarget(recipe);
    this.targetBox.on('click', this, () => views().popView(MammonComposeSelectTargetView, [choose]));
    this.btnClose.on('click', this, this.close, [true]);
    this.btnHelp.on('click', this, () => showHelp('合成说明', helpRow));
    this.btnAddAll.on('click', this, this.addAll);
    this.btnCompose.on('click', this, this.compose);
  }

  override onShow(recipeId?: number, componentIds: number[] = []) {
    if (recipeId) this.selectedTarget = config().GetConfigByIdAync('mammon_compose', recipeId);
    bus().on(MammonManager.EventMammonDataUpdate, this, this.onDataUpdate);
    // The recipe has to be set before this, because `add` cuts the list to the needed count, which
    // is 0 without one. Ids that the temple doesn't know drop out. Even an empty list leads to the
    // first drawing.
    this.add(componentIds.flatMap(id => temple().getMammonComponentById(id) ?? []));
    this.burning.play(0, true);
  }

  private getAvailableComps(): MammonComponent[] {
    const condition = this.selectedTarget?.condition ?? [];
    // Chosen components are recognised as objects, not by id, and the kind must match quality and
    // star exactly; a better one doesn't qualify.
    return temple()
      .getAvailableComponents()
      .filter(comp => !this.selectedComps.includes(comp) && isExactly(kindOf(comp), condition));
  }

  private updateView() {
    // On a slow line, a choice can open when the furnace is closed already.
    if (this.destroyed) return;
    const recipe = this.selectedTarget;
    this.target.hold(recipe?.id);
    this.target.mark('imgBg', !recipe);
    this.target.mark('imgPut', !recipe);
    this.showExtra(recipe?.item ? recipe.item[0] : undefined);
    for (const [i, socket] of this.componentBoxes.entries()) {
      const index = i - this.leftBoxIndex;
      // Left of the open boxes the index is negative, which reads as undefined and leaves the box
      // empty.
      const comp: MammonComponent | undefined = this.selectedComps[index];
      socket.hold(comp?.cfg_id);
      socket.mark('imgLock', !this.isOpen(index));
      // A box is locked, open and waiting, or filled; the two marks are never both visible.
      socket.mark('imgPut', this.isOpen(index) && !comp);
    }
    this.textNeed.text = recipe ? this.describe(recipe) : '点击炉顶，选择要合成的宝物';
    this.btnAddAll.disabled = !recipe;
    this.btnCompose.disabled = !this.isComplete;
  }

  private describe({ condition: [quality, star], num }: mammon_compose) {
    return `需要${num}件${CommonEnum.getColorName(quality)}${star}星宝物`;
  }

  private showExtra(cost: number[] | undefined) {
    this.extraMaterialBox.visible = !!cost;
    if (!cost) return;
    this.extraItem.setDataByArray(cost);
    // The cost holds the goods id at 1 and the amount at 2, so 3 held of 5 needed reads "3/5".
    this.extraItem.SetNumTxt(`${heldOf(cost[1])}/${cost[2]}`);
  }

  private isOpen(index: number) {
    return index >= 0 && index < this.needed;
  }

  private chooseTarget(recipe: mammon_compose) {
    // Picking the same recipe again keeps the components gathered so far.
    if (recipe.id === this.selectedTarget?.id) return;
    this.reset(recipe);
  }

  private reset(recipe: mammon_compose | null) {
    this.selectedTarget = recipe;
    // The components were picked for the old recipe's condition and count, so they go with it.
    this.selectedComps = [];
    this.updateView();
  }

  private add(comps: MammonComponent[]) {
    // What is already chosen comes first and the surplus is cut: with 3 needed and 1 chosen, four
    // candidates add only their first two.
    this.selectedComps = [...this.selectedComps, ...comps].slice(0, this.needed);
    this.updateView();
  }

  private addAll() {
    if (this.isComplete) return;
    const candidates = this.getAvailableComps();
    if (candidates.length > 0) this.add(candidates);
    else Tips.ShowTip('没有符合条件的设备');
  }

  /** `index` counts from the first open box. */
  private onBoxClick(index: number) {
    // This has to come before the splice, where an index of -1 would take out the last component.
    if (!this.isOpen(index)) return Debug.Log('该部位已锁定');
    // A filled box is emptied and the components after it move one box left. Past the end of the
    // list nothing is removed, and the click goes on to the selection.
    if (this.selectedComps.splice(index, 1).length > 0) return this.updateView();
    // The pick is appended, so it lands in the first free box, whichever free box was clicked.
    views().popView(MammonComposeSelectCompView, [this.getAvailableComps(), comp => this.add([comp])]);
  }

  private compose() {
    const ids = this.selectedComps.map(({ id }) => id);
    if (this.selectedTarget) model().compose(this.selectedTarget.id, ids);
  }

  private onDataUpdate() {
    // The components count as spent only if a full set was chosen and the temple no longer finds a
    // single one of them.
    const isSpent = this.isComplete && !this.selectedComps.some(({ id }) => temple().getMammonComponentById(id));
    if (this.selectedTarget && isSpent) {
      // This must run before the reset, which drops the recipe whose id names the goods made.
      this.madeItem.SetData(this.selectedTarget.id, 1, true);
      this.made.play(0, false);
      sounds().PlaySound(EnumSoundType.StarPromote);
    }
    // Any data update clears the choice, also one that came from something other than composing.
    this.reset(null);
  }
}
