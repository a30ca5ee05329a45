/** What several of the guild's screens do alike. */
import { bus, getInstance } from '../../../Common';
import type { BaseView } from '../../../Core/View/BaseView';
import type { Button, Label, Picture, Sprite } from '../../../engine';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { p_role_guild } from '../../Net/Proto';
import { bag } from '../../Package/PackageManager';
import { Alert } from '../../TipAlert/Alert';
import { GuildManager, guilds } from '../GuildManager';
import { GuildModel } from '../GuildModel';
import { levelRow } from '../rows';

const fullBar = 320;

export const model = () => getInstance(GuildModel);

/** For a screen that only members can use. */
export function closeOnLeaving(view: BaseView) {
  bus().on(GuildManager.EventGuildLeft, view, view.close, [true]);
}

export function showExp(level: Label, { labExp, expBar }: { labExp: Label; expBar: Picture }) {
  const exp = guilds().GetGuildExp();
  const need = levelRow(guilds().GetGuildLevel() + 1)?.guild_exp;
  level.text = String(guilds().GetGuildLevel());
  labExp.text = need ? `${exp}/${need}` : '已满级';
  expBar.width = need ? Math.floor(Math.min(1, exp / need) * fullBar) : fullBar;
  expBar.visible = expBar.width > 0;
}

export function SetCostMoney({ labCost, imgMoney }: { labCost: Label; imgMoney: Picture }) {
  const row = guilds().GetGuildCreatCfg();
  labCost.text = String(row?.money ?? '');
  if (row) imgMoney.skin = bag().GetMoneyIcon(row.moneyType);
}

/** Shows or hides the last of a row of buttons; the row stays in the middle. */
export function showLastButton(row: Sprite, last: Button, isShown: boolean) {
  last.visible = isShown;
  const end = Math.max(...row.children.filter(button => button.visible).map(({ x, width }) => x + width));
  row.x = ((row.parent?.width ?? end) - end) / 2;
}

/** Asks a question with a player's name in it. */
export function confirmAbout(question: string, onOk: () => void) {
  Alert.ShowAlert(GameStringUtil.asWritten(question), onOk, '确定');
}

export function confirmExpulsion({ name, role_id }: p_role_guild, view: BaseView) {
  confirmAbout(`是否将${name}踢出公会?`, () => {
    if (model().GuildKickoutTos(role_id) && !view.destroyed) view.close();
  });
}
