import { views } from '../../../Core/View/UIManager';
import { type Label, type Sprite, set } from '../../../engine';
import * as ui from '../../../ui';
import type { equip_TotleAttr } from '../../Config/Tables';
import { equipment } from '../EquipmentManager';
import { EnumTotleAttrViewType } from '../enums';

interface Kind {
  total: () => number;
  /** What a total is called; the title and the next tier put a word before it. */
  phrase: (total: number) => string;
  noTier: string;
}

const kinds: Partial<Record<EnumTotleAttrViewType, Kind>> = {
  [EnumTotleAttrViewType.Maintain]: {
    total: () => equipment().GetTotleMaintainLv(),
    phrase: total => `全身设备累计保养: ${total}`,
    noTier: '当前没激活任何效果',
  },
  [EnumTotleAttrViewType.Gemstone]: {
    total: () => equipment().GetTotleGemstoneLv(),
    phrase: total => `全身芯片总等级: ${total}级`,
    noTier: '当前没激活任何效果',
  },
  [EnumTotleAttrViewType.Refine]: {
    total: () => equipment().getRefineSuitLevel(),
    phrase: total => `全身硬件设备精炼等级: ${total}级`,
    noTier: '当前未激活精炼等级效果',
  },
};

/** What all parts have reached together, the bonus for it, and the next one. */
export class MsgUI_TotleAttr extends ui.Equipment.MsgUI_TotleAttrUI {
  static ViewType = EnumTotleAttrViewType.None;

  /** Says what the next opening shows. */
  static SetViewType(viewType: EnumTotleAttrViewType) {
    MsgUI_TotleAttr.ViewType = viewType;
  }

  override onInit() {
    this.Bg.on('click', this, this.close, [true]);
  }

  override onShow() {
    this.UpdateView();
    this.turning.play(0, true);
  }

  private UpdateView() {
    const type = MsgUI_TotleAttr.ViewType;
    const kind = kinds[type];
    const total = kind?.total() ?? 0;
    const reached = equipment().GetTotleAttrCfg(total, type);
    const next = equipment().GetTotleAttrCfg(total, type, true);
    const say = (before: string, level = 0) => (kind ? before + kind.phrase(level) : '');

    this.emblem.skin = kind ? `Upkeep/emblem_${type}.png` : null;
    this.TxtTitle.text = say('当前', total);
    this.TxtNoAttrPre.text = kind?.noTier ?? '';
    this.TxtNoAttrPre.visible = !reached;
    this.TxtMaxAttr.visible = !next;
    showTier(this.AttrPre, reached, say('', reached?.minLv));
    showTier(this.AttrNext, next, say('下阶段', next?.minLv));
    this.progress.setValue(next ? total / next.minLv : 1);
    this.progressText.text = next ? `${total}/${next.minLv}` : total;
  }
}

function showTier(box: Sprite, tier: equip_TotleAttr | null, title: string) {
  box.visible = !!tier;
  box.findChild<Label>('TxtTitle').text = title;
  for (const line of [1, 2, 3]) {
    const pair = tier?.attrs[line - 1];
    const name = pair && equipment().getAttrCfg(pair[0])?.name;
    set(box.findChild<Label>(`TxtAttrWord${line}`), { visible: !!pair, text: name ?? '' });
    set(box.findChild<Label>(`TxtAttr${line}`), { visible: !!pair, text: name ? ` +${pair[1]}` : '' });
  }
}

export function showTotal(type: EnumTotleAttrViewType) {
  MsgUI_TotleAttr.SetViewType(type);
  views().showMessageUI(MsgUI_TotleAttr);
}
