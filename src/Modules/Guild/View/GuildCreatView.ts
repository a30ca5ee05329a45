/*
 * Lets the player pick a badge, a name and a declaration, and checks them before asking the server
 * for a new guild. OnCreate takes the first fault found, money before texts, and shows it as a
 * tip; with no fault it sends the request. The text checks also rewrite the inputs, so what is
 * sent is the cleaned text.
 */
import { loadPicture } from '../../../Core/Loader/ImgLoader';
import type { Picture, TextInput } from '../../../engine';
import * as ui from '../../../ui';
import { chat } from '../../Chat/ChatManager';
import { GoodsType } from '../../Common/enums';
import { Global } from '../../Common/Global';
import { normalName } from '../../Common/texts/normalName';
import { Tips } from '../../TipAlert/Tips';
import { guilds } from '../GuildManager';
import { hasSpecialCharacter } from '../rights';
import { model, SetCostMoney } from './shared';

/** Founds a guild. It stays open until the server agrees. */
export class GuildCreatView extends ui.Guild.Panel_CreateGuildViewUI {
  /**
   * Badges count from 1, so this is ImgIcon1, the one at index 0 in onInit.
   */
  iconId = 1;

  override onInit() {
    for (const [index, badge] of [this.ImgIcon1, this.ImgIcon2, this.ImgIcon3].entries()) {
      loadPicture(badge, guilds().GetGuildIcon(index + 1));
      badge.on('click', this, this.choose, [index + 1, badge]);
    }
    this.btnReturn.on('click', this, this.close, [true]);
    this.btnCreate.on('click', this, this.OnCreate);
    SetCostMoney(this);
  }

  OnCreate() {
    // With too little money the texts are not checked, so the inputs stay as typed.
    const fault = lackOfMoney() ?? this.faultInTexts();
    if (fault) Tips.ShowTip(fault);
    else model().GuildCreateTos(this.inputName.text, this.inputAnc.text, this.iconId);
  }

  private choose(iconId: number, badge: Picture) {
    this.iconId = iconId;
    this.imgSelect.x = badge.x;
  }

  /**
   * The order matters: the name is normalised before the test for emptiness, so one that
   * normalises to nothing is refused.
   */
  private faultInTexts(): string | null {
    const { inputName, inputAnc } = this;
    inputName.text = normalName(inputName.text);
    if (!inputName.text) return '名称不能为空';
    if (!inputAnc.text) return '公会宣言不能为空';
    if (hasSpecialCharacter(inputName.text)) return '名字不能包含特殊字符，请重新输入';
    if (maskWords(inputName)) return '名字包含非法字符';
    return maskWords(inputAnc) ? '公告包含非法字符' : null;
  }
}

/**
 * A missing row or a currency not listed here gives null, and the request goes out.
 */
function lackOfMoney(): string | null {
  const row = guilds().GetGuildCreatCfg();
  const names = {
    [GoodsType.BidDiamond]: Global.Money_2,
    [GoodsType.Gold]: Global.Money_1,
    [GoodsType.Diamond]: Global.Money_3,
  };
  if (!row || !(row.moneyType in names) || Global.IsMoneyEnough(row.moneyType, row.money)) return null;
  return `${names[row.moneyType]}不足`;
}

/** True if there were forbidden ones. */
function maskWords(input: TextInput) {
  const typed = input.text;
  // The masked text stays in the input for the player to see and correct.
  input.text = chat().ReplaceShieldWord(typed);
  return input.text !== typed;
}
