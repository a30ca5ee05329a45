/** What the buttons of a tip do with its piece. */

import { bus, getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { EquipmentRecycleView } from '../CardRecycle/View/EquipmentRecycleView';
import { CommonEnum } from '../Common/CommonEnum';
import { icons } from '../Common/links/icons';
import { mainUi } from '../MainUI/MainUiManager';
import { MarketPage } from '../Market/enums';
import { MarketManager, market } from '../Market/MarketManager';
import { PanelMarketView } from '../Market/View/PanelMarketView';
import type { EquipItemVo } from '../Package/EquipItemVo';
import { EnumTipBtnType } from '../Package/enums';
import { Tips } from '../TipAlert/Tips';
import { equipment } from './EquipmentManager';
import { EquipmentModel } from './EquipmentModel';
import { obstacleToWearing } from './rules/wearing';
import { PanelEquipmentFuseNew } from './View/Compose/PanelEquipmentFuseNew';
import { PanelEquipmentFilter } from './View/PanelEquipmentFilter';

export function runTipAction(button: EnumTipBtnType, piece: EquipItemVo) {
  switch (button) {
    case EnumTipBtnType.Change:
      return views().popView(PanelEquipmentFilter, [piece.pos]);
    case EnumTipBtnType.Wear:
      return wear(piece);
    case EnumTipBtnType.Recycle:
      return views().popView(EquipmentRecycleView, [piece]);
    case EnumTipBtnType.Compose:
      return compose(piece);
    case EnumTipBtnType.Sell:
      return sell(piece);
  }
}

function wear(piece: EquipItemVo) {
  const obstacle = obstacleToWearing(piece);
  if (obstacle) Tips.ShowTip(obstacle);
  else getInstance(EquipmentModel).equipWearTos(piece.equipId);
}

/** Opens the compose page with what the piece can become, and with the piece as its first material. */
function compose({ pos, star, color, step, sex, compound, equipId }: EquipItemVo) {
  const [part, stars, targetColor] = equipment().GetComposeEquipType(pos, star, color);
  // Orange pieces may have no star, red ones always have.
  const targetStar = Math.max(1, stars);
  const [target = null] = equipment().GetComposeTargetEquipAll(targetColor, step, sex, targetStar, part);
  PanelEquipmentFuseNew.EquipConds = [step, targetStar, sex, part];
  PanelEquipmentFuseNew.EquipID = compound >= 1 ? equipId : null;
  PanelEquipmentFuseNew.ComposeTargetEquip = target;
  views().closeAllPopViews();
  mainUi().OnClickIcon(icons.Icon_EquipCompose);
  const shown = equipment().equipView?.ChildView;
  if (shown instanceof PanelEquipmentFuseNew) shown.UpdateView();
}

/** Opens the market, and there the dialog that offers the piece; not if another screen comes first. */
function sell(piece: EquipItemVo) {
  views().closeAllPopViews();
  bus().once(CommonEnum.OnLoadView, equipment(), (cls: unknown) => {
    if (cls !== PanelMarketView) return;
    market().ShowMarketToView(MarketPage.MySales, piece, MarketManager.ListItem);
  });
  mainUi().OnClickIcon(icons.Icon_Transaction, [MarketPage.MySales]);
}
