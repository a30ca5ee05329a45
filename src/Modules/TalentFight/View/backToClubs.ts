import type { BaseView } from '../../../Core/View/BaseView';
import { views } from '../../../Core/View/UIManager';
import { PanelTalentFight } from './PanelTalentFight';

/** From the result of a fight. */
export function backToClubs(result: BaseView) {
  result.close();
  views().openView(PanelTalentFight);
}
