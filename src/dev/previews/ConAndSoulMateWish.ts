/*
 * Shows a soul mate's wish, her wardrobe and the gifts to her. Steps in `before` give or take
 * goods and fashions, and a shared step then opens the page, often followed by one touch. The same
 * page thus appears as lacking, ready or fulfilled, depending on what the role was given.
 */
import { items } from '../../../tables/make';
import { set } from '../../engine';
import { MessageGiftSendSucc } from '../../Modules/ConAndSoulMate/View/MessageGiftSendSucc';
import { PopViewSmGift } from '../../Modules/ConAndSoulMate/View/PopViewSmGift';
import { PopViewSmSkillLevelUp } from '../../Modules/ConAndSoulMate/View/PopViewSmSkillLevelUp';
import { p_beauty } from '../../Modules/Net/Proto';
import { openWardrobe, openWish, visit } from '../conAndSoulMateSteps';
import type { Visit } from '../entry';
import { previews, see, touch, views } from '../preview';

const withFlowers = ({ role }: Visit) => role.give(items(1032008, 6));
const withLetters = ({ role }: Visit) => role.give(items(1031001, 12));
const withTickets = ({ role }: Visit) => role.give(items(1032012, 3));

function allWishesDone({ role }: Visit) {
  role.soulMates[0].wish = 31;
  role.give(items(1033004, 2));
}

/**
 * Fashions and worn skin are cleared together; otherwise she would still wear a fashion that the
 * role does not own.
 */
function withoutFashion({ role }: Visit) {
  role.soulMateFashions = {};
  role.soulMates[0].skin = 0;
}

/**
 * Runs both steps on the same visit: no fashion is owned, but the tickets to activate one are
 * there.
 */
const canActivate = (sample: Visit) => [withoutFashion(sample), withTickets(sample)];

async function openGifts() {
  await visit();
  // The gift view is popped up over the page, so the visit has to be finished before this.
  views().popView(PopViewSmGift);
  return see(PopViewSmGift);
}

export default previews({
  // The same page as `ready`, but without the six flowers given there.
  lacking: () => openWish(),
  ready: { before: withFlowers, show: () => openWish() },
  skill: async () => touch((await openWish()).skillAward),
  fulfilled: { before: withFlowers, show: async () => touch((await openWish()).BtnFulfilWish), after: 2 },
  endless: { before: allWishesDone, show: () => openWish() },

  wardrobe: () => openWardrobe(),
  fashionLacking: { before: withoutFashion, show: () => openWardrobe() },
  fashionReady: { before: canActivate, show: async () => touch((await openWardrobe()).switchBox) },
  fashionActivated: { before: canActivate, show: async () => touch((await openWardrobe()).btnActivate), after: 3 },
  fashionRaised: { before: withTickets, show: async () => touch((await openWardrobe()).btnUpgrade), after: 3 },
  secondFashion: {
    // Owns two fashions, 11 raised to 2 and 12 still at 1, so the second can be chosen by its
    // name. `fashionFull` puts the first at 3.
    before: ({ role }) => set(role.soulMateFashions, { 11: 2, 12: 1 }),
    show: async () => touch('绯红圆舞曲', await openWardrobe()),
  },
  fashionFull: { before: ({ role }) => (role.soulMateFashions[11] = 3), show: () => openWardrobe() },

  shop: async () => touch((await visit()).BtnWishShop),
  giftSent: {
    before: withLetters,
    // Waits for the message itself, so that the 0.4 seconds run from its appearing and not from
    // the touch on the button.
    show: async () => {
      await touch((await visit()).btnGift);
      await see(MessageGiftSendSucc);
    },
    after: 0.4,
  },
  gifts: { before: withLetters, show: openGifts },
  giftCount: { before: withLetters, show: async () => touch('赠送', await openGifts()) },
  skillsRaised: {
    before: allWishesDone,
    show: async () => {
      await visit();
      // Nothing is raised for real: the view is handed a made-up soul mate with id 1 and a charm
      // of 2345.
      views().popView(PopViewSmSkillLevelUp, [set(new p_beauty(), { id: 1, charm: 2345 })]);
    },
    after: 4,
  },
});
