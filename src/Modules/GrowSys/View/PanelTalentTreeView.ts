import { bus, getInstance, ViewUtil } from '../../../Common';
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import { views } from '../../../Core/View/UIManager';
import { type Box, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { CommonEnum } from '../../Common/CommonEnum';
import { commonValue } from '../../Config/commonValue';
import { rowsOf } from '../../Config/rowsOf';
import type { Talent } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { Alert } from '../../TipAlert/Alert';
import { Tips } from '../../TipAlert/Tips';
import { growth } from '../GrowSysManager';
import { GrowSysModel } from '../GrowSysModel';
import { LearnTalentView } from './LearnTalentView';
import { showTalent } from './showTalent';

const WIDTH_CONTAINER = 700;
const LINE_HEIGHT = 300;
const WIDTH_ITEM = 151;
const HEIGHT_ITEM = 176;
const YELLOW_LINE = '#f6cc18';
const GRAY_LINE = '#959595';
const linkWidth = 4;
const resetItemRow = 25;

const resetItem = () => Number(commonValue(resetItemRow));
const isLearnt = (id: number) => growth().getTalentLevel(id) > 0;

/** The talents in rows, each linked to those that lead to it. */
export class PanelTalentTreeView extends ui.GrowSys.Panel_TalentTreeUI {
  private readonly items = new Map<number, { talent: Talent; node: Box }>();
  private readonly greyLinks = this.treeContainer.addChild(new Sprite());
  private readonly yellowLinks = this.treeContainer.addChild(new Sprite());

  override onInit() {
    const talents = rowsOf('Talent');
    const rows = new Set(talents.map(({ pos }) => pos[0]));
    this.btn_close.on('click', this, this.close, [true]);
    this.btn_reset.on('click', this, this.reset);
    this.treeContainer.height = LINE_HEIGHT * (rows.size - 1) + HEIGHT_ITEM;
    for (const talent of talents) this.add(talent, talents.filter(({ pos }) => pos[0] === talent.pos[0]).length);
  }

  override onShow() {
    bus().on(CommonEnum.EventKey_RefreshTalent, this, this.refresh);
    this.refresh();
  }

  override onHide() {
    bus().off(CommonEnum.EventKey_RefreshTalent, this, this.refresh);
  }

  private add(talent: Talent, inItsRow: number) {
    const [row, slot] = talent.pos;
    const node: Box = this.treeContainer.addChild(
      ViewUtil.CloneViewComp(ui.GrowSys.Panel_TalentTreeUI, 'talentNodeClone'),
    );
    node.x = (WIDTH_CONTAINER / inItsRow) * (slot - 0.5) - WIDTH_ITEM / 2;
    node.y = (row - 1) * LINE_HEIGHT;
    node.visible = true;
    node.on('click', this, () => views().popView(LearnTalentView, [talent.id]));
    this.items.set(talent.id, { talent, node });
  }

  private refresh() {
    const points = growth().curTalentPoint;
    const icon = bag().GetGeneralBaseCfg(resetItem())?.icon ?? null;
    for (const { talent, node } of this.items.values()) showTalent(node, talent, growth().getTalentLevel(talent.id));
    this.drawLinks();
    this.txt_talentPoint.text = String(points);
    this.img_redPoint.visible = points > 0;
    this.txt_propNum.text = `${heldOf(resetItem())}/1`;
    loadPicture(this.img_resetProp, icon);
  }

  private drawLinks() {
    for (const layer of [this.greyLinks, this.yellowLinks]) layer.graphics.clear();
    for (const { talent, node } of this.items.values()) {
      for (const [id] of talent.limit_list ?? []) {
        const above = this.items.get(id)?.node;
        if (!above) continue;
        if (isLearnt(talent.id) && isLearnt(id)) drawLink(this.yellowLinks, YELLOW_LINE, node, above);
        else drawLink(this.greyLinks, GRAY_LINE, node, above);
      }
    }
  }

  private reset() {
    if (growth().allTalentPoint === growth().curTalentPoint) Tips.ShowTip('当前无需重置天赋');
    else if (!heldOf(resetItem())) Tips.ShowTip('重置天赋道具不足，请前往商城购买');
    else Alert.ShowAlert('是否确认重置天赋', () => getInstance(GrowSysModel).resetTalentTos(), '确定', null, '取消');
  }
}

/** Up, across, and up again. */
function drawLink({ graphics }: Sprite, color: string, below: Box, above: Box) {
  const [fromX, toX] = [below, above].map(({ x }) => x + WIDTH_ITEM / 2 - 1);
  const [fromY, toY] = [below.y + 5, above.y + HEIGHT_ITEM - 4];
  const middle = (fromY + toY) / 2;
  const corner = toX > fromX ? 3 : -2;
  graphics.line(fromX, fromY, fromX, middle, color, linkWidth);
  if (fromX !== toX) graphics.line(fromX - corner, middle, toX + corner, middle, color, linkWidth);
  graphics.line(toX, middle, toX, toY, color, linkWidth);
}
