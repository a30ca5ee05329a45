/*
 * Shows the live room through its stages: a newcomer's call, the role's own broadcast, and visits
 * to others. The before of an entry sets the level, clothes, party or clock, as the room should
 * find them when it opens. Then enterRoom or visitRoom leads in, and after adds the seconds until
 * the wanted moment.
 */
import type { Role } from '../../../server/Role';
import { live_upgrade } from '../../../tables/liveRoom';
import { Sex } from '../../Modules/Common/enums';
import { TipsNotice } from '../../Modules/TipAlert/TipsNotice';
import { PartyType } from '../../Modules/WebCast/enums';
import type { Visit } from '../entry';
import { pass, previews, see, touch, until } from '../preview';
import { enterRoom, hosts, visitRoom } from '../webCastSteps';

const gifts = { balloon: 3004 };

/** A girl's room, with the second or third dress in every place. */
const dressed =
  (number: number) =>
  ({ role }: Visit) => {
    role.base.sex = Sex.girl;
    // Keeps the number of places and replaces what is in each: dressed(3) gives 103, 203, 303 and
    // so on.
    role.usedDresses = role.usedDresses.map((_, index) => 100 * (index + 1) + number);
  };

function holdFirePower(role: Role) {
  // The party's time is set from role.now, so it still lies ahead whenever the preview is opened.
  role.room.party = { type: PartyType.firePower, time: role.now + 280, score: 640, share: [1] };
}

export default previews({
  newcomer: { as: 'newcomer', show() {}, after: 6 },
  calledToParty: {
    as: 'newcomer',
    before({ role }) {
      role.room.level = 2;
      role.timeAtHome = 85;
    },
    // Nothing is touched here: the notice comes by itself, and show waits for it.
    show: () => see(TipsNotice),
    after: 1.4,
  },
  own: { show: enterRoom, after: 15.35 },
  income: { before: dressed(2), show: enterRoom, after: 10.7 },
  gift: {
    before: dressed(3),
    async show({ server, role }) {
      await enterRoom();
      await pass(9);
      // Sends 66 balloons through the server's command after 9 seconds on air; after then catches
      // them 0.55 seconds later.
      server.rules.commands.live_gift(role, gifts.balloon, 66);
    },
    after: 0.55,
  },
  skill: {
    async show() {
      await touch((await enterRoom()).skillInfo1);
      await pass(0.5);
    },
    after: 1.2,
  },
  levelUp: {
    // Added before the room is entered, so the contribution is there when upBtn is touched.
    before: ({ role }) => (role.contribution += 5000),
    show: async () => touch((await enterRoom()).upBtn),
    after: 0.6,
  },
  highestLevel: { before: ({ role }) => (role.room.level = live_upgrade.length), show: enterRoom, after: 4 },
  inviting: async () => touch((await enterRoom()).inviteBtn),
  invited: {
    async show() {
      const room = await enterRoom();
      // This touch has to come first, as danMuInviteBtn is one of the choices that inviteBtn leads
      // to.
      await touch(room.inviteBtn);
      await touch(room.danMuInviteBtn);
    },
    after: 12,
  },
  firePower: {
    before: ({ role }) => holdFirePower(role),
    async show() {
      const room = await enterRoom();
      await pass(8);
      await touch(room.inviteBox5);
    },
  },
  arriving: { show: game => visitRoom(game, hosts.plain), after: 1.5 },
  visiting: {
    // Sets the server's clock before the visit, to suit the evening greeting typed below.
    before: ({ server }) => server.setTime(20),
    async show(game) {
      const room = await visitRoom(game, hosts.firePower);
      room.inputDanmuTxt.type('主播晚上好！');
      await touch(room.sendBtn);
      // The field is emptied once the text has been sent, so the seconds of after count from then
      // and not from the touch.
      await until(() => !room.inputDanmuTxt.text);
    },
    after: 4.2,
  },
});
