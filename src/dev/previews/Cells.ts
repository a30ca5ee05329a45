/** Layouts whose feature isn't built yet. Each leaves this file when a preview of its feature shows it. */
import * as ui from '../../ui';
import { exhibit, previews } from '../preview';

function ownCard() {
  const card = new ui.Card.CardItemUI();
  card.img.skin = 'res/Image/Card/avatar_2003.png';
  for (const node of [card.recruitBox, card.imgRecruit, card.btnGet, card.jobTxt]) node.visible = false;
  return card;
}

function strangeCard() {
  const card = new ui.Card.CardItemUI();
  card.img.skin = 'res/Image/Card/avatar_2005.png';
  card.imgMask.visible = true;
  for (const node of [card.starList, card.stageBox, card.textLevel, card.imgRecruit, card.jobTxt]) node.visible = false;
  return card;
}

export default previews({
  cards: () => exhibit(ownCard(), strangeCard(), new ui.Card.CardDrawItemUI(), new ui.Card.EffectHaloUI()),
  rank: () => exhibit(new ui.Rank.RankActivityItemUI()),
  soulMate: () => exhibit(new ui.SoulMate.SoulMateItemUI()),
  liveRoom: () => exhibit(new ui.WebCastActivity.WebCastActivityItemUI()),
  weekendLogin: () => exhibit(new ui.Activity.Pv_WeekendLoginAwardUI()),
});
