import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Label, Sprite } from '../../../engine';
import * as ui from '../../../ui';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { guilds } from '../GuildManager';
import { levelRow } from '../rows';
import { closeOnLeaving } from './shared';

/** Where the one column of the highest level stands. */
const middleColumn = 250;

/** What the guild's level gives its members, beside what the next would. */
export class GuildTotalAttr extends ui.Guild.Panel_GuildAttrUI {
  override onInit() {
    this.btn_close.on('click', this, this.close, [true]);
    closeOnLeaving(this);
  }

  override onShow() {
    this.updateView();
  }

  updateView() {
    const level = guilds().GetGuildLevel();
    const current = levelRow(level)?.attribute ?? [];
    const next = levelRow(level + 1)?.attribute;
    loadPicture(this.imgBadge, guilds().GetGuildIcon(guilds().GuildInfo?.badge ?? 1));
    this.labLv.text = next ? String(level) : `${level}(已满级)`;
    this.labNext.visible = this.arrowImg.visible = !!next;
    if (!next) this.labCur.x = this.item1.x + middleColumn;
    for (const [i, line] of [this.item1, this.item2, this.item3, this.item4, this.item5, this.item6].entries()) {
      showLine(line, next ? current[i] : undefined, (next ?? current)[i]);
      if (!next) line.findChild('next').x = middleColumn;
    }
  }
}

const wordsOf = (attribute?: number[]) => attribute && GameStringUtil.EffectToArrayData(attribute[0], attribute[1]);

function showLine(line: Sprite, left: number[] | undefined, right: number[] | undefined) {
  const [now, then] = [wordsOf(left), wordsOf(right)];
  const nextName = line.findChild<Label>('next/nextName');
  const nextVal = line.findChild<Label>('next/nextVal');
  line.visible = !!(now || then);
  line.findChild<Label>('curText').text = now ? `${now[0]}:${now[1]}` : '';
  nextName.text = then ? `${then[0]}:` : '';
  nextVal.text = then ? then[1] : '';
  nextVal.x = nextName.width + 4;
}
