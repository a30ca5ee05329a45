/*
 * Offers the refresh item of the current banquet's type and uses one after a confirmation.
 * refresh() sets the button and the count; nothing here listens for changes, so it has to be
 * called again after them. A click looks the item up anew.
 */
import type { Sprite } from '../../../../engine';
import { heldOf } from '../../../Package/heldOf';
import { bag } from '../../../Package/PackageManager';
import { CommonItem } from '../../../Package/View/CommonItem';
import { Alert } from '../../../TipAlert/Alert';
import { Tips } from '../../../TipAlert/Tips';
import { banquets } from '../../BossManager';

/** The button for the item that ends the rest of all bosses of the current banquet. It shows while the bag has one. */
export class RefreshItem {
  private readonly cell = new CommonItem(false);

  constructor(
    private readonly button: Sprite,
    cellNode: Sprite,
  ) {
    cellNode.addChild(this.cell);
    button.on('click', this, onRefreshItemClick);
  }

  refresh() {
    const item = refreshGoods();
    const count = item ? heldOf(item) : 0;
    this.button.visible = count > 0;
    if (item && count) this.cell.setDataByTypeId(item, count);
  }
}

/**
 * Null without a banquet type, which hides the button and makes a click do nothing.
 */
function refreshGoods() {
  const type = banquets().banquetCfg?.type;
  return type ? banquets().getBanquetRefreshItemByType(type) : null;
}

function onRefreshItemClick() {
  const item = refreshGoods();
  const stack = item && bag().GetOnePackGoodByTypeId(item)?.m_pgoods;
  if (!stack) return;
  Alert.ShowAlert('是否立刻刷新当前宴会中的所有嘉宾状态?', () => {
    // Asked at confirmation, so that no item is spent when no boss needs it.
    if (banquets().checkBossNeedRefresh()) bag().UseItem(item, stack.id, 1);
    else Tips.ShowTip('当前没有嘉宾需要刷新');
  });
}
