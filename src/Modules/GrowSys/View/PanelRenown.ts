import { ViewUtil } from '../../../Common';
import * as ui from '../../../ui';
import { Global } from '../../Common/Global';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { prestige } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { CommonItem } from '../../Package/View/CommonItem';
import { tellClosed } from '../../TipAlert/tellClosed';
import { growth } from '../GrowSysManager';
import { RenownItem } from './RenownItem';

const nextCardX = 365;
const [enough, lacking, plain] = ['#01992c', '#ee0a0b', '#2a3257'];

const colored = (text: string, color: string) => GameStringUtil.GetColorString(text, color, 24);

/** The player's rank beside the next, and what the step takes. */
export class PanelRenown extends ui.GrowSys.Panel_RenownUI {
  private readonly cost = this.itemCon.addChild(new CommonItem());
  private readonly current = new RenownItem(this.con1.findChild('roleCon'), false);
  private readonly next = new RenownItem(
    this.con1.addChild(ViewUtil.CloneViewComp(ui.GrowSys.Panel_RenownUI, 'roleCon')),
    true,
  );

  override onInit() {
    this.next.node.x = nextCardX;
    this.closeBtn.on('click', this, this.close, [true]);
    this.upBtn.on('click', this, tellClosed);
    growth().renownView = this;
  }

  override onShow() {
    this.update();
  }

  override onDispose() {
    if (growth().renownView === this) growth().renownView = null;
  }

  update() {
    const level = Global.role_base.prestige;
    const [current, above] = [growth().getRenownCfg(level), growth().getRenownCfg(level + 1)];
    const next = above && above.need_power > 0 ? above : null;
    if (current) this.current.setData(current);
    if (next) this.next.setData(next);
    this.current.node.x = next ? 0 : nextCardX / 2;
    this.next.node.visible = this.arrow.visible = !!next;
    this.upBtn.disabled = this.summit.visible = !next;
    this.html.innerHTML = next ? powerLine(next.need_power) : colored('已到最高等级', plain);
    this.showCost(current);
  }

  private showCost(rank: prestige | null) {
    const cost = CommonItem.getAwardByArray(rank?.goods_list?.[0] ?? null);
    this.itemCon.visible = !!cost;
    if (!cost) return;
    const held = heldOf(cost.id);
    this.cost.setP_awards(cost);
    const [color, rim] = held < cost.count ? ['#fa2223', '#ffffff'] : ['#23df54', '#12301c'];
    this.cost.SetNumTxt(`${held}/${cost.count}`, color, 20);
    this.cost.lab_num.strokeColor = rim;
  }
}

function powerLine(need: number) {
  const { fightPoint } = growth();
  const [own, rest] = fightPoint >= need ? [enough, enough] : [lacking, plain];
  return (
    colored(GameStringUtil.GetMoneyFormatZh(fightPoint), own) +
    colored(`/${GameStringUtil.GetMoneyFormatZh(need)}`, rest)
  );
}
