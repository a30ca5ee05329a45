/*
 * Answers what the recipes allow with the material in the bag, and passes on the server's reply to
 * a synthesis. The amounts are read from the bag at each call, so nothing here has to be updated
 * when it changes. The red points rest on `mostTimes`, the same limit that the view uses for
 * making all.
 */
import { eventKey, getInstance, tell } from '../../Common';
import { BaseManager } from '../../Manager/BaseManager';
import { rowsOf } from '../Config/rowsOf';
import type { goods_compound } from '../Config/Tables';
import type { m_item_compound_toc } from '../Net/Proto';
import { heldOf } from '../Package/heldOf';
import { Tips } from '../TipAlert/Tips';

/** What a request can carry. */
const mostAtOnce = 32767;

/** The recipes of synthesis: so many of one material, and gold, make one better item. */
export class ItemCompoundManager extends BaseManager {
  static readonly EventItemCompound = eventKey<[reply: m_item_compound_toc]>('ItemCompoundManager.EventItemCompound');

  readonly recipes = rowsOf('goods_compound');

  /**
   * The material identifies the recipe; if two rows shared one, the first would be taken.
   */
  recipeFor(materialId: number): goods_compound | null {
    return this.recipes.find(({ meta_id }) => meta_id === materialId) ?? null;
  }

  owned({ meta_id }: goods_compound): number {
    return heldOf(meta_id);
  }

  /** For how many syntheses the material lasts. */
  mostTimes(recipe: goods_compound): number {
    // With 23 owned and 5 needed for each, 23 / 5 is rounded down to 4.
    return Math.min(mostAtOnce, Math.floor(this.owned(recipe) / recipe.count));
  }

  goldFor({ needs }: goods_compound, times: number): number {
    // Only the first entry of `needs` counts, and its second value is the amount. At 500 each, 4
    // times cost 2000; without an entry it is 0.
    return (needs[0]?.[1] ?? 0) * times;
  }

  showRedPoint(): boolean {
    return this.recipes.some(recipe => this.isWaiting(recipe));
  }

  checkItemRedPoint(materialId: number): boolean {
    return this.isWaiting(this.recipeFor(materialId));
  }

  private isWaiting(recipe: goods_compound | null): boolean {
    // Looks at the material alone, so the point may show while gold is short. A missing recipe
    // gives false.
    return !!recipe?.showRedPoint && this.mostTimes(recipe) > 0;
  }

  onItemCompoundToc(toc: m_item_compound_toc) {
    Tips.ShowTip('合成成功');
    tell(ItemCompoundManager.EventItemCompound, [toc]);
  }

  /** It keeps nothing of the role. */
  override CleanData() {}
}

export const synthesis = () => getInstance(ItemCompoundManager);
