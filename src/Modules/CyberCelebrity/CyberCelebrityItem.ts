/*
 * Fills a goal's cell from its strategyGoalData and handles its two buttons. The list in
 * CyberCelebrityView makes one object for each cell and calls setData on every render. The buttons
 * are bound once, in the constructor, and read cfg when clicked, so they act on the goal that was
 * set last.
 */
import { getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import { type Label, set } from '../../engine';
import type * as ui from '../../ui';
import { links } from '../Common/links/NavigateManager';
import { GameStringUtil } from '../Common/texts/GameStringUtil';
import type { Attribute } from '../Config/Tables';
import { CyberCelebrityModel } from './CyberCelebrityModel';
import { CyberCelebrityView } from './CyberCelebrityView';
import { StrategyState, type strategyGoalData } from './strategyData';

const endOf = (label: Label) => label.x + label.width;

/** The row of a goal. */
export class CyberCelebrityItem {
  declare cfg: strategyGoalData;
  index = 0;

  constructor(private cell: ui.CyberCelebrity.CyberCelebrityViewUI.itemList) {
    cell.goBtn.on('click', this, this.go);
    cell.okBtn.on('click', this, () => getInstance(CyberCelebrityModel).activateStrategyTos(this.cfg.id));
  }

  setData(cfg: strategyGoalData, index: number) {
    const { goalImg, infoTxt, proTxt, goBtn, okBtn, okImg, attrName_1, value_1, attrName_2, value_2 } = this.cell;
    const { desc, need, goto, icon, attrs } = cfg.cfg;
    const isOpen = cfg.state === StrategyState.Open;
    this.cfg = cfg;
    this.index = index;
    goalImg.skin = icon ?? '';
    infoTxt.text = desc;
    // The text must be set first, because its width decides where the progress goes: a label at 10
    // that is 100 wide puts proTxt at 115.
    proTxt.x = endOf(infoTxt) + 5;
    proTxt.text = `(${cfg.cur}/${need})`;
    proTxt.color = isOpen ? '#ff2323' : '#5cd062';
    set(this.cell.reachedImg, { x: proTxt.x - 8, width: proTxt.width + 16, visible: !isOpen });
    goBtn.visible = isOpen;
    goBtn.label = goto ? '前往' : '未完成';
    // A goal whose goto is 0 has nowhere to lead, so its button stays visible but can't be
    // pressed.
    goBtn.disabled = !goto;
    okBtn.visible = cfg.isClaimable;
    okImg.visible = cfg.state === StrategyState.Done;
    showBonus(attrs[0], attrName_1, value_1, 20);
    // Needs value_1 already placed by the call above; if that ends at 150, the second name starts
    // at 190.
    showBonus(attrs[1], attrName_2, value_2, endOf(value_1) + 40);
  }

  private go() {
    const link = this.cfg.cfg.goto;
    views().getView(CyberCelebrityView)?.close();
    links().OnLink(link);
  }
}

function showBonus(bonus: Attribute | undefined, name: Label, value: Label, x: number) {
  // A goal may have fewer than two bonuses; a missing one blanks both labels, or a reused cell
  // would keep the old text.
  const effect = bonus && GameStringUtil.EffectToArrayData3(bonus);
  name.text = effect?.[0] ?? '';
  name.x = x;
  value.text = effect ? `+${effect[1]}` : '';
  value.x = endOf(name) + 5;
}
