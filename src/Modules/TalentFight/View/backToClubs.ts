import { getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import { UIManager } from '../../../Core/View/UIManager';
import { PanelBattle } from '../../Battle/View/PanelBattle';
import { PanelTalentFight } from './PanelTalentFight';

/** From the result of a fight. */
export function backToClubs(result: BaseView) {
  const views = getInstance(UIManager);
  views.closeView2(PanelBattle);
  views.openView(PanelTalentFight);
  result.close();
}
