/** How the company's and the training's screens show a card. */
import type { Label, Picture, SkeletonPlayer, Sprite } from '../../../engine';
import { cards } from '../../Card/CardManager';
import { showPicture } from '../../Card/View/looks';
import { GameStringUtil } from '../../Common/texts/GameStringUtil';
import type { Award } from '../../Config/Tables';
import { heldOf } from '../../Package/heldOf';
import { bag } from '../../Package/PackageManager';
import { company } from '../JobAppointManager';

/** 0 stands for nobody. */
export const cardRow = (cardId: number) => (cardId ? cards().GetCardConfig(cardId) : null);

export const nameOf = (cardId: number) => cardRow(cardId)?.name ?? '';

export function showFace(cardId: number, frame: Picture, head: Picture, quality: Picture) {
  const row = cardRow(cardId);
  showPicture(frame, row?.headBg ?? 'Common/k_1.png');
  showPicture(head, bag().GetGeneralBaseCfg(cardId)?.icon ?? null);
  showPicture(quality, row?.imgQuality2 ?? null);
}

export function showPost(cardId: number, { imgPostBg, textJob }: { imgPostBg: Sprite; textJob: Label }) {
  const post = company().GetCardPostData(cardId);
  imgPostBg.visible = textJob.visible = !!post;
  textJob.text = post?.Cfg.name ?? '';
}

/** Nothing shows while it loads: the figure of the card before would be wrong. */
export function showFigure(figure: SkeletonPlayer, cardId: number, clip = 'idle') {
  const url = cardRow(cardId)?.roleSkPath ?? '';
  const act = () => {
    figure.visible = true;
    figure.play(clip);
  };
  if (figure.visible && url && url === figure.url) return act();
  figure.visible = false;
  figure.load(url, act);
}

/** What a card of this manage level adds at her post. */
export function bonusOf(manageLevel: number): string {
  const [attribute] = cards().manageRow(manageLevel)?.attribute ?? [];
  return (attribute && GameStringUtil.EffectToArrayData3(attribute)?.[1]) ?? '';
}

/** How many of a price's goods the bag holds, and how many it takes. */
export function showHeld([, goodsId, count = 0]: Award, held: Label, needed: Label) {
  held.text = heldOf(goodsId);
  held.color = heldOf(goodsId) < count ? '#ff0000' : '#ffffff';
  needed.text = `/${count}`;
}
