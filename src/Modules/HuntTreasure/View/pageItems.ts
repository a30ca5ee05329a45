/** The parts of a hunt's page. Each drives one node of its layout. */
import { type Label, type Picture, type Sprite, set } from '../../../engine';
import { Animator } from '../../Animation/Animator';
import { CommonItemNode } from '../../CardFight/CommonUse/CommonItemNode';
import { CommonEnum } from '../../Common/CommonEnum';
import { GoodsColor } from '../../Common/enums';
import { MathUtil } from '../../Common/MathUtil';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import { TimeUtil } from '../../Common/time/TimeUtil';
import type { Cost } from '../../Config/Tables';
import { bag } from '../../Package/PackageManager';
import { tellClosed } from '../../TipAlert/tellClosed';
import { EnumItemFx, Glow } from '../enums';
import { hunts } from '../HuntTreasureManager';
import type { TreasureHistoryEntry } from '../TreasureRecord';

export const goodsOf = (id: number) => bag().GetGeneralBaseCfg(id);
export const black = '#000000';

/**
 * `null` hides the animator and also stops it, so that it does not go on playing unseen.
 */
export function showGlow(animator: Animator, glow: Glow | null) {
  animator.visible = glow !== null;
  if (glow === null) animator.stop();
  else animator.showActionById(glow);
}

/**
 * Has an entry for each member of `EnumItemFx`; `None` maps to `null`, which `showGlow` takes as
 * no light.
 */
const prizeGlows = {
  [EnumItemFx.None]: null,
  [EnumItemFx.FxA]: Glow.Orange,
  [EnumItemFx.FxB]: Glow.Red,
  [EnumItemFx.FxC]: Glow.Rainbow,
};
const orange = { ground: 'HuntTreasure/treasure_under_orange.png', rim: '#821b04' };
const blue = { ground: 'HuntTreasure/treasure_under_blue.png', rim: '#073583' };

/** A prize on its ground, with its name and its light. */
export class AwardItem {
  /**
   * The node's first child, so the layout has to keep the card in that place.
   */
  private card: Sprite;
  private _item: CommonItemNode;
  private _fxAnim = set(new Animator(), { x: -30, y: -30, scaleX: 2.5, scaleY: 2.5 });

  constructor(node: Sprite) {
    this.card = node.children[0];
    this._item = new CommonItemNode(this.card.findChild('Item'));
    // Added to the node after the card, and not into it, so the light lies above the card.
    node.addChild(this._fxAnim);
  }

  SetData(prize: Cost) {
    const [, id] = prize;
    // Only `Red` gets the orange ground; other qualities share the blue one.
    const { ground, rim } = hunts().GetItemBg(id) === GoodsColor.Red ? orange : blue;
    this.card.findChild<Picture>('Bg').skin = ground;
    set(this.card.findChild<Label>('TxtName'), { text: goodsOf(id)?.name ?? '', strokeColor: rim });
    this._item.Item.setDataByArray(prize);
    // Set on each filling, so a light from an earlier prize goes out when the new one has none.
    showGlow(this._fxAnim, prizeGlows[hunts().GetItemFxType(id)]);
  }
}

/** Sells coins, with hunts as a gift. */
export class HuntBtnItem {
  /**
   * Kept so that the price can be written again after the button has shown that a hunt is free.
   */
  private huntMoney = 0;

  constructor(private node: Sprite) {
    node.findChild('Btn').on('click', node, tellClosed);
    // So that the lights of the buttons run out of step.
    node.timer.after(MathUtil.rangle(500), this, this.ShowFx);
  }

  /**
   * For 10 hunts the word is followed by `x10`; a single hunt shows the word alone. It ends by
   * writing the price, so a free hunt has to be marked after this call, not before.
   */
  SetHuntInfo(times: number, money: number, btnWord: string) {
    this.huntMoney = money;
    this.write('TxtTip1', times > 1 ? `${btnWord}x${times}` : btnWord);
    this.write('TxtTip2', `送寻宝${times}次`);
    this.ChangeToFree(false);
  }

  ChangeToFree(isFree: boolean) {
    this.write('TxtMoney', isFree ? '免费' : String(this.huntMoney));
  }

  CheckRedPoint() {
    // A button's layout may lack the dot, and then there is nothing to switch.
    const dot = this.node.findChild<Sprite>('ImgRedPoint');
    if (dot) dot.visible = hunts().HasFreeHunt();
  }

  private ShowFx() {
    const light = set(new Animator(), { x: -1, y: -9, scaleX: 2.4, scaleY: 2 });
    // Index 1 puts the light above the node's first child and below the rest.
    showGlow(this.node.addChildAt(light, 1), Glow.Button);
  }

  private write(name: string, text: string) {
    this.node.findChild<Label>(name).text = text;
  }
}

/** Chooses whose records show. */
export class TabBtnItem {
  constructor(
    private node: Sprite,
    choose: () => void,
  ) {
    // The click is bound to the background, and `choose` is called with the node as its `this`.
    // The look changes only through `ChangeSelect`, so the owner has to call that for both the old
    // and the new tab.
    node.findChild('Bg').on('click', node, choose);
  }

  ChangeSelect(isSelect: boolean) {
    this.node.findChild<Picture>('Bg').skin = isSelect ? 'Common/tab_new_001_02.png' : 'Common/tab_new_001_01.png';
    this.node.findChild<Label>('Txt').color = isSelect ? '#ffffff' : '#5fb3e2';
  }
}

/** The line is black on a light ground, so the prize takes the darker colour of its quality. */
export function recordLine({ time, name = '', awards }: TreasureHistoryEntry) {
  // The pieces are joined into one piece of HTML text, which is why the gaps are `&nbsp;`. `time`
  // is in seconds and the formatters get milliseconds. A prize that has no table row leaves the
  // end of the line blank.
  const run = (text: string, color = black) => GameStringUtil.GetColorString(text, color, 18);
  const prize = goodsOf(awards.id);
  return (
    run(`${TimeUtil.toYearMonthDayFormat(time * 1000)}&nbsp;${TimeUtil.toHMSFormat(time * 1000)}&nbsp;`) +
    run(GameStringUtil.HtmlStrDecode(name), '#0077dc') +
    run('&nbsp;获得了&nbsp;') +
    (prize ? run(prize.name, CommonEnum.chatColor(prize.color)) : '')
  );
}
