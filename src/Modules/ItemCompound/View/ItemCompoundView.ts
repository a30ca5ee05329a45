/*
 * Lets the player pick a material, shows what it turns into and at what price, and asks the server
 * to make it. The selected id is the one piece of state: `updateView` looks up the recipe and
 * redraws the list and the machine from it. It runs after a pick, after a change in the bag and
 * after a successful synthesis. The limits are checked in `compound` before anything is sent, and
 * the result comes back through `onCompound`.
 */
import { bus, getInstance } from '../../../Common';
import { set } from '../../../engine';
import { BaseItemRender, type ListOf } from '../../../Manager/BaseItemRender';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { goods_compound } from '../../Config/Tables';
import { type m_item_compound_toc, p_awards } from '../../Net/Proto';
import { bag } from '../../Package/PackageManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { showGoodsName } from '../../Package/View/showGoodsName';
import { AwardsTip } from '../../TipAlert/AwardsTip';
import { Tips } from '../../TipAlert/Tips';
import { ItemCompoundManager, synthesis } from '../ItemCompoundManager';
import { ItemCompoundModel } from '../ItemCompoundModel';
import { MaterialItemRender } from './MaterialItemRender';

const [enough, tooFew] = ['#23df54', '#fa2223'];

const goodsOf = (id: number) => bag().GetGeneralBaseCfg(id);
const coloured = (text: string | number, color: string) => GameStringUtil.GetColorString(text, color, 24);

/** The machine that makes better items, with the player's materials below it. */
export class ItemCompoundView extends ui.ItemCompound.Panel_ItemCompoundUI {
  declare materialList: ListOf<MaterialItemRender>;

  /** 0 for none. */
  selectedMaterialId = 0;
  /**
   * Index 0 keeps the icon beneath the other children of its box.
   */
  private readonly material = this.materialBox.addChildAt(new CommonItem(), 0);
  private readonly target = this.targetBox.addChildAt(new CommonItem(), 0);

  override onInit() {
    BaseItemRender.setListHandler(this.materialList, MaterialItemRender);
    this.btnClose.on('click', this, this.close, [true]);
    this.btnCompoundOne.on('click', this, () => this.compound(1));
    // Infinity means no wish of the player's own, so the smaller of the two numbers in `compound`
    // is what the material allows.
    this.btnCompoundAll.on('click', this, () => this.compound(Number.POSITIVE_INFINITY));
  }

  override onShow() {
    bus().on(ItemCompoundManager.EventItemCompound, this, this.onCompound);
    // The price of making all depends on what the bag holds.
    bus().on(CommonEnum.EventKey_PackageItem, this, this.updateView);
    // Each opening starts without a selection, and this call also does the first drawing.
    this.select(0);
    this.living.play(0, true);
  }

  override onHide() {
    // The caller and the method have to be the same pair as in `onShow` for the listener to be
    // found.
    bus().off(ItemCompoundManager.EventItemCompound, this, this.onCompound);
    bus().off(CommonEnum.EventKey_PackageItem, this, this.updateView);
    this.living.stop();
  }

  updateView() {
    this.showMaterials();
    const recipe = synthesis().recipeFor(this.selectedMaterialId);
    this.noTargetBox.visible = !recipe;
    this.targetBox.visible = this.materialBox.visible = this.textMaterialNum.visible = !!recipe;
    // The buttons depend on a selection alone. Too little material or gold is answered with a tip
    // at the click.
    this.btnCompoundOne.disabled = this.btnCompoundAll.disabled = !recipe;
    if (recipe) this.showRecipe(recipe);
    else this.textCompoundOneCost.text = this.textCompoundAllCost.text = '0';
  }

  private select(materialId: number) {
    this.selectedMaterialId = materialId;
    this.updateView();
    // The loading effect belongs to a pick, so clearing the selection does not play it.
    if (materialId) this.load.play(0, false);
  }

  private showMaterials() {
    const materials = synthesis().recipes.map(recipe => ({
      id: recipe.meta_id,
      num: synthesis().owned(recipe),
      // Each entry carries its own recipe's id, so the cell needs to know nothing about selection.
      clickHandler: () => this.select(recipe.meta_id),
    }));
    // Materials that have run out leave the list, but a selected one stays in the machine and
    // shows 0 there.
    this.materialList.array = materials.filter(({ num }) => num > 0);
    this.empty.visible = !this.materialList.array.length;
  }

  private showRecipe(recipe: goods_compound) {
    const { meta_id, item_id, count } = recipe;
    const owned = synthesis().owned(recipe);
    const gold = (times: number) => GameStringUtil.GetMoneyFormatZh(synthesis().goldFor(recipe, times));
    this.material.setDataByTypeId(meta_id);
    this.target.setDataByTypeId(item_id);
    showGoodsName(this.textMaterialName, meta_id);
    showGoodsName(this.textTargetName, item_id);
    // With 3 owned and 5 needed, the 3 is red and the `/5` green; from 5 on both are green.
    this.textMaterialNum.innerHTML = coloured(owned, owned >= count ? enough : tooFew) + coloured(`/${count}`, enough);
    this.textCompoundOneCost.text = gold(1);
    // When the material does not last for even one, the price of one is shown instead of 0.
    this.textCompoundAllCost.text = gold(Math.max(1, synthesis().mostTimes(recipe)));
  }

  /** As often as wanted, or as the material lasts. */
  private compound(wanted: number) {
    const recipe = synthesis().recipeFor(this.selectedMaterialId);
    if (!recipe) return;
    // Wanting 1 with material for 4 gives 1, and wanting Infinity gives 4. With too little
    // material either gives 0, which is reported before gold is looked at.
    const times = Math.min(wanted, synthesis().mostTimes(recipe));
    if (times < 1) Tips.ShowTip(`${goodsOf(recipe.meta_id)?.name ?? ''}不足`);
    else if (synthesis().goldFor(recipe, times) > Global.role_attr.gold) Tips.ShowTip('金币不足');
    else getInstance(ItemCompoundModel).compound(recipe.meta_id, times);
  }

  private onCompound({ item, num }: m_item_compound_toc) {
    this.updateView();
    // A reply without an item still redraws the view but opens no award panel.
    if (item) AwardsTip.ShowPanel([set(new p_awards(), { type: goodsOf(item)?.type, id: item, count: num })]);
  }
}
