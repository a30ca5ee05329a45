/*
 * Shows the giving of gifts from both sides: through starts in the role's own room at one of four
 * buttons, giving starts at the dialog in another host's room. Both silence the viewers with hush
 * and then touch a row of texts in order. Because of this the lists and counts on screen stay as
 * they were set up.
 */
import { getInstance } from '../../Common';
import { set } from '../../engine';
import { GoodsType } from '../../Modules/Common/enums';
import { PanelHistory } from '../../Modules/WebCast/View/PanelHistory';
import { WebCastManager } from '../../Modules/WebCast/WebCastManager';
import type { Visit } from '../entry';
import { pass, press, previews, see, touch, views } from '../preview';
import { enterRoom, hosts, hush, openGiving } from '../webCastSteps';

type Door = 'giftBoxBtn' | 'webCastGiftBtn' | 'myLv' | 'playerBtn';

/** Touches a button of the own room, and then these texts. */
const through =
  (door: Door, ...texts: string[]) =>
  async (game: Visit) => {
    // The room has to be on screen before hush, and hush has to come before the touch, or new
    // gifts could still change what the button opens.
    const room = await enterRoom();
    await hush(game);
    await touch(room[door]);
    await touchAll(texts);
  };

/**
 * The texts are touched one after the other: giving('火箭', '1', '10') picks the gift, then touches
 * "1", then "10". Without texts only the dialog opens.
 */
const giving =
  (...texts: string[]) =>
  async (game: Visit) => {
    await openGiving(game);
    await touchAll(texts);
  };

async function touchAll(texts: string[]) {
  for (const text of texts) {
    // Gives the result of the touch before it time to appear, since the next text may be on what
    // that touch opened.
    await pass(0.4);
    await touch(text);
  }
}

export default previews({
  shop: giving('跑车'),
  presets: giving('1'),
  ten: giving('火箭', '1', '10'),
  oneAtATime: giving('星光城堡'),
  typing: giving('1', '更多数量'),
  combo: { show: giving('玫瑰花', '赠送'), after: 1.1 },
  bag: giving('背包'),
  usedUp: giving('背包', '神秘福袋', '赠送'),
  emptyBag: {
    // Takes ten of 3002 and one of 3008 from the role before the bag is opened.
    before: ({ role }) => role.pay([GoodsType.Prop, 3002, 10], [GoodsType.Prop, 3008, 1]),
    show: giving('背包'),
  },
  tips: {
    async show(game) {
      await openGiving(game);
      press(await see('星光城堡'));
    },
    after: 1.6,
  },
  hostHasSmallBox: {
    async show(game) {
      const dialog = await openGiving(game);
      await touch('火箭', dialog);
      await touch(dialog.giveBtn);
    },
    after: 4,
  },
  hostIsFull: async game => touch((await openGiving(game, hosts.fullBox)).giveBtn),

  box: { before: ({ role }) => set(role.giftBox, { 3004: 2 }), show: through('giftBoxBtn') },
  collecting: { show: through('giftBoxBtn', '收取礼物'), after: 0.7 },
  emptyBox: { before: ({ role }) => (role.giftBox = {}), show: through('giftBoxBtn') },
  roomGifts: through('webCastGiftBtn'),
  detail: through('myLv'),
  skills: through('myLv', '技能'),
  givers: through('playerBtn'),
  audience: through('playerBtn', '在线观众'),
  giver: through('playerBtn', '详情'),
  async noGivers(game) {
    const room = await enterRoom();
    await hush(game);
    // Emptied only after hush, as a later gift would make the room ask for its givers and fill the
    // list again.
    getInstance(WebCastManager).giveRankInfo = [];
    await touch(room.playerBtn);
  },
  history: {
    async show(game) {
      await enterRoom();
      // Viewers need this time on air to leave something for the history. After hush, 5 more
      // seconds let what is still under way come to an end.
      await pass(30);
      await hush(game);
      await pass(5);
      views().popView(PanelHistory, [true]);
    },
  },
});
