/** The cells that carry their layouts themselves. */
import '../game';
import { type Box, files, type Sprite } from '../engine';
import * as ui from '../ui';

/**
 * Loaded before any cell is made; a new cell whose images lie in another atlas needs that atlas
 * added here.
 */
const atlases = ['Common', 'CommonNew', 'Card', 'PVENew', 'Login', 'Friend', 'SoulMate'];

/** A card that the player has, and one to be had. */
function ownCard() {
  // Both cards are the same class with different parts hidden, so a part added to the layout shows
  // on both until it is hidden here.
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

/**
 * Holds functions, not finished nodes, so that nothing is built on import and each call of
 * `showCells` gets its own set.
 */
const cells: [make: () => Sprite, x: number, y: number, scale?: number][] = [
  [() => new ui.Card.EffectHaloUI(), 580, 1080, 0.45],
  [ownCard, 30, 20],
  [strangeCard, 216, 20],
  [() => new ui.Card.CardDrawItemUI(), 402, 20],
  [() => new ui.PVE.StageItemUI(), 630, 90],
  [() => new ui.Mail.MailItemUI(), 40, 280],
  [() => new ui.PVE.SweepItemUI(), 40, 430],
  [() => new ui.Rank.RankActivityItemUI(), 40, 780],
  [() => new ui.SoulMate.SoulMateItemUI(), 40, 970, 0.65],
];

export function showCells(page: Box) {
  const show = () => {
    // Loading takes time, and the page may have been closed meanwhile; adding children to a
    // destroyed page would be pointless.
    if (page.destroyed) return;
    for (const [make, x, y, scale = 1] of cells) {
      page.addChild(Object.assign(make(), { x, y, scaleX: scale, scaleY: scale }));
    }
  };
  files.load(
    atlases.map(name => `res/atlas/${name}.atlas`),
    { done: show },
  );
}
