import type { Button, TextInput } from '../../../engine';
import { chat } from '../../Chat/ChatManager';
import { Tips } from '../../TipAlert/Tips';
import { GuildText } from '../enums';
import { guilds } from '../GuildManager';
import type { PanelGuild } from './PanelGuild';
import { model } from './shared';

interface Sheet {
  type: GuildText;
  field: 'inner_announcement' | 'announcement';
  input: TextInput;
  save: Button;
  /** Typed in and not sent: news of the guild leave it as it is. */
  isDraft?: boolean;
}

const savedText = ({ field }: Sheet) => guilds().GuildInfo?.[field] ?? '';
const isSaved = (sheet: Sheet) => sheet.input.text === savedText(sheet);

/** The guild's two texts, which its officers can rewrite. */
export class NoticeBoard {
  private readonly sheets: Sheet[];
  private isSaving = false;

  constructor({ guildAnc, guildAnc2, btnUpdtAd, btnUpdtAd2 }: PanelGuild) {
    this.sheets = [
      { type: GuildText.Notice, field: 'inner_announcement', input: guildAnc, save: btnUpdtAd },
      { type: GuildText.Declaration, field: 'announcement', input: guildAnc2, save: btnUpdtAd2 },
    ];
    for (const sheet of this.sheets) {
      sheet.input.on('input', this, () => {
        sheet.isDraft = true;
        this.lightButton(sheet);
      });
      sheet.save.on('click', this, this.save, [sheet]);
    }
  }

  show() {
    for (const sheet of this.sheets) {
      if (!sheet.isDraft) sheet.input.text = savedText(sheet);
      this.lightButton(sheet);
    }
  }

  showSaved() {
    this.show();
    if (this.isSaving) Tips.ShowTip('更新成功');
    this.isSaving = false;
  }

  discardDrafts() {
    for (const sheet of this.sheets) sheet.isDraft = false;
    this.show();
  }

  setEditable(isEditable: boolean) {
    for (const { input, save } of this.sheets) {
      input.editable = save.visible = isEditable;
      input.focus &&= isEditable;
    }
    if (!isEditable) this.discardDrafts();
  }

  /** Before anything is written, there is nothing to save. */
  private lightButton(sheet: Sheet) {
    sheet.save.gray = isSaved(sheet);
  }

  private save(sheet: Sheet) {
    const text = sheet.input.text.replace(/\s/g, '');
    if (!text) return Tips.ShowTip('修改内容不能为空');
    if (isSaved(sheet)) return Tips.ShowTip('还没有修改内容');
    this.isSaving = true;
    sheet.isDraft = false;
    model().GuildUpdateAdTos(sheet.type, chat().ReplaceShieldWord(text));
  }
}
