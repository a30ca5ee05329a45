import { StringUtil } from '../../../Common';
import { clock, type RichText, type Sprite, Tween } from '../../../engine';
import * as ui from '../../../ui';
import { EnumSoundType } from '../../Common/enums';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { config } from '../../Config/ConfigManager';
import { commonValue } from '../../Config/commonValue';
import type { Newspaper } from '../../Config/Tables';
import { guide } from '../../Guide/GuideManager';
import { CommonItem } from '../../Package/View/CommonItem';
import { ShareTopic } from '../../Share/enums';
import { sounds } from '../../Sound/SoundManager';

/** A front page that drops in, for a lesson. It can't be put away before it could be read. */
export class NewspaperPopView extends ui.Newspaper.NewspaperPopViewUI {
  static ins: NewspaperPopView | null = null;

  firstHalf = '';
  lastHalf = '';
  /** When it was shown. */
  curTime = 0;
  /** Seconds before it may close. */
  showTime = 2;
  private newspaperId = 0;

  static closeView() {
    NewspaperPopView.ins?.onReturn();
  }

  override onInit(id: number) {
    NewspaperPopView.ins = this;
    this.newspaperId = id;
    const row = config().GetConfigByIdAync('Newspaper', id);
    const page = row && this.boxTemplate.findChild<Sprite>(`template${row.template}`);
    if (!row || !page) return this.close();
    this.print(row, page);
    this.shareBtn.visible = false;
    const share = config().GetConfigByKeysAync('wxShareC', [ShareTopic.newspaper, id], ['type', 'id']);
    this.bindDiaomd.text = String(CommonItem.getAwardByArray(share?.awards[0] ?? null)?.count ?? 0);
    this.showTime = Number.parseInt(commonValue(101) ?? String(this.showTime), 10);
    this.btn_click.on('click', this, this.onReturn);
  }

  override onShow() {
    this.curTime = clock.now;
    this.boxTemplate.y = -720;
    Tween.to(this.boxTemplate, { y: 0 }, 1000, { ease: 'elasticOut' });
    sounds().PlaySound(EnumSoundType.OrderCome);
    this.hint.alpha = 0;
    Tween.to(this.hint, { alpha: 1 }, 200, { delay: this.showTime * 1000 });
  }

  onReturn() {
    if (clock.now - this.curTime < this.showTime * 1000) return;
    this.close();
  }

  override onDispose() {
    if (NewspaperPopView.ins === this) NewspaperPopView.ins = null;
    guide().onNewspaperEnd(this.newspaperId);
  }

  private print(row: Newspaper, page: Sprite) {
    const [first, last = ''] = halvesOf(row);
    [this.firstHalf, this.lastHalf] = row.template === 4 ? [first + last, ''] : [first, last];
    page.findChild<RichText>('firstHalf').innerHTML = this.firstHalf;
    page.findChild<RichText>('lastHalf').innerHTML = this.lastHalf;
    page.visible = true;
  }
}

/** The headline as rich text, its key words in yellow. */
function halvesOf({ template, content = '', strongWords }: Newspaper): string[] {
  const size = template === 1 ? 50 : 40;
  const words = strongWords ? strongWords.split(',') : [];
  const strong = words.map(word => GameStringUtil.GetColorString(word, '#e0c800', size));
  const halves = content.split(',', 2).map(half => GameStringUtil.GetWholeHtmlString(half, '#ffffff', size));
  return halves.map(half => StringUtil.formatArry(half, strong));
}
