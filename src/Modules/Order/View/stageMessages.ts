/** What the messages about stages and failed orders share. */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { BaseView } from '../../../Core/View/BaseView';
import type { Label, Picture, Sprite } from '../../../engine';
import type * as ui from '../../../ui';
import { EnumSoundType, GoodsType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import type { develop } from '../../Config/Tables';
import { sounds } from '../../Sound/SoundManager';
import { rewardOf } from '../rewards';

type Product = Pick<develop, 'name' | 'monsterPath'>;
type Comparison = Pick<
  ui.Order.MsgUI_OrderStageUI,
  `Image${'Pre' | 'Next'}Order` | `Text${'Pre' | 'Next'}OrderName` | `InfoItem${1 | 2 | 3 | 4}`
>;

/** A message that a tap closes. */
type Tappable = BaseView & { NodeClickMask: Sprite; hint: Sprite };
type Failure = Tappable & Pick<ui.Order.MsgUI_OrderFailUI, 'ImagePreOrder' | 'TextPreOrderName' | 'living'>;

export const stageRow = (id: number, warn = true) => config().GetConfigByIdAync('develop', id, 'id', warn);

/** The row after this one; for the last row, that row itself. */
export const rowAfter = (id: number) => stageRow(id + 1, false) ?? stageRow(id);

export function showProduct(picture: Picture, name: Label, product: Product | null) {
  name.text = product?.name ?? '';
  picture.visible = !!product;
  if (product) loadPicture(picture, product.monsterPath);
}

/** Two stages side by side, each with the coins and the experience that it pays. */
export function compareStages(view: Comparison, left: develop | null, right: develop | null) {
  showProduct(view.ImagePreOrder, view.TextPreOrderName, left);
  showProduct(view.ImageNextOrder, view.TextNextOrderName, right);
  const amounts = [left, right].flatMap(row => [rewardOf(row, GoodsType.Gold), rewardOf(row, GoodsType.Exp)]);
  for (const [i, item] of [view.InfoItem1, view.InfoItem2, view.InfoItem3, view.InfoItem4].entries()) {
    item.findChild<Label>('Text').text = GameStringUtil.GetMoneyFormatZh(amounts[i]);
  }
}

/** The product that got away. */
export function showFailure(view: Failure, product: Product | null) {
  showProduct(view.ImagePreOrder, view.TextPreOrderName, product);
  view.living.play(0, true);
  sounds().PlaySound(EnumSoundType.StageFail);
  allowClosingSoon(view);
}

/** The player may still be tapping the product, so for a moment taps don't close the message. */
export function allowClosingSoon(view: Tappable) {
  view.timer.after(1100, view, () => {
    view.hint.visible = true;
    view.NodeClickMask.on('click', view, view.close, [true]);
  });
}
