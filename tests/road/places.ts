/** What an ordinary player does where a link leads, and about how many seconds it takes a person. */
import { people } from '../../server/people';
import { row, tables } from '../../server/tables';
import { ItemState } from '../../src/Modules/Activity/enums';
import { ChatMsgType } from '../../src/Modules/Common/enums';
import { MissionState } from '../../src/Modules/Mission/enums';
import { StageEntry } from '../../src/Modules/PVE/enums';
import { LineType } from '../../src/Modules/WebCastActivity/enums';
import type { Player } from './Player';

/**
 * Spends the player's seconds as it asks the server. Only stage reads the second argument, for
 * which it is the id of the stage; the other places ignore it.
 */
type Place = (player: Player, link: number) => void;

const battleTime = 35;
const crate = 1002020;
const bottle = 1001006;

/**
 * Uses up the first stack of these goods in one request, and does nothing if the role has none.
 */
function use(player: Player, goods: number) {
  const stack = player.role.goods.find(({ type_id }) => type_id === goods);
  if (stack)
    player.repeat(4, () => player.ask('m_item_use_tos', { goods_id: stack.id, use_num: stack.current_num }), 1);
}

/** Heeds the warning of a power in red. */
function stage(player: Player, dungeon_id: number) {
  // An id without a stage row leaves recommendExec undefined and ends in the error, so a link that
  // nobody has described isn't passed over in silence.
  const { recommendExec, characterID } = row('checkpoint', dungeon_id) ?? {};
  if (recommendExec === undefined)
    throw new Error(`"places" doesn't say what to do where the link ${dungeon_id} leads`);
  if (player.role.power < recommendExec) return;
  const { error } = player.ask('m_dungeon_enter_tos', { dungeon_id });
  // The answer's error field also tells how the stage begins. Fight or Story, whichever fits the
  // stage, means that the player is in; anything else is a refusal and costs no time.
  if (error !== (characterID ? StageEntry.Fight : StageEntry.Story)) return;
  player.spend(characterID ? 40 : 60);
  if (characterID) player.ask('m_fight_skip_tos');
}

/** The latest stages first; one without three stars is fought again. Energy for the next new one is kept. */
function sweep(player: Player) {
  const { role } = player;
  use(player, bottle);
  for (const { id, characterID, cost_energy, recommendExec } of tables.checkpoint.toReversed()) {
    if (!characterID || !role.stars[id]) continue;
    // One more than asked for, so that something is left: at a cost of 6, five sweeps need 36
    // energy and leave 6.
    const hasEnergy = (times: number) => role.energy >= (times + 1) * cost_energy;
    // Fighting again is tried once, and only with a clear lead: for a recommended power of 1000
    // the role needs more than 1400.
    if (role.stars[id] < 3 && role.power > 1.4 * recommendExec && hasEnergy(1)) stage(player, id);
    // Sweeps by five come first, because a request takes the same 8 seconds for five as for one.
    // Single sweeps then use what is too little for another five.
    for (const times of [5, 1]) {
      while (hasEnergy(times) && !player.ask('m_dungeon_sweep_tos', { dungeon_id: id, times }).error) player.spend(8);
    }
  }
}

function cards(player: Player) {
  const { role } = player;
  for (const { id } of tables.card) player.repeat(25, () => player.ask('m_card_buy_tos', { id }));
  for (const { id } of role.cards) {
    player.repeat(6, () => player.ask('m_card_upstage_tos', { id }));
    player.repeat(6, () => player.ask('m_card_upstar_tos', { id, flag: true }));
  }
  // Sorted anew for each rise, so that the levels stay close together instead of one friend taking
  // all the gold.
  const lowestFirst = () => role.cards.toSorted((a, b) => a.level - b.level);
  const cnt = role.base.level < 10 ? 1 : 10;
  // some stops at the first success; if the lowest friend can't rise, the next lowest is tried.
  const raiseOne = () => lowestFirst().some(({ id }) => player.ask('m_card_upgrade_tos', { id, cnt }).succ);
  // The gold is checked before each rise, so the rises end once 5000 or less is left.
  if (role.base.level >= 10) player.repeat(3, () => ({ succ: role.attr.gold > 5000 && raiseOne() }));
}

/**
 * An unknown cfg_id is treated as the first row of the table, so callers can read score, pos and
 * color without a check.
 */
const kind = ({ cfg_id }: { cfg_id: number }) => row('equip', cfg_id) ?? tables.equip[0];

/** What the corner of the screen offers to wear. */
function wearBetter(player: Player) {
  const { role } = player;
  // Best first saves needless changes: with 40 worn and spares of 80 and 50, the 80 is put on, and
  // the 50 then loses against it.
  for (const piece of role.equipment.toSorted((a, b) => kind(b).score - kind(a).score)) {
    const worn = role.equipment.find(({ pos_id }) => pos_id === kind(piece).pos);
    if (!worn || kind(worn).score < kind(piece).score) player.repeat(8, () => player.ask('m_equip_wear_tos', piece), 1);
  }
}

function wear(player: Player) {
  const { role } = player;
  wearBetter(player);
  // Read after wearBetter, so pieces that were just replaced are among the spares. Pieces of color
  // 4 and above are kept.
  const ids = role.equipment.filter(piece => !piece.pos_id && kind(piece).color < 4).map(({ id }) => id);
  if (ids.length && player.isOpen(11)) player.repeat(8, () => player.ask('m_equip_recyc_tos', { ids }), 1);
}

/**
 * The limit holds for each part by itself, not for the whole round.
 */
const onEachPart = (player: Player, step: (pos_id: number) => { succ: boolean }, most?: number) => {
  for (const { pos_id } of player.role.parts) player.repeat(3, () => step(pos_id), most);
};

function room(player: Player) {
  player.ask('m_live_pick_gift_tos');
  player.spend(10);
  player.repeat(8, () => player.ask('m_live_upgrade_tos'));
}

/** The task's show, or else each once a day. */
function shows(player: Player) {
  // A show counts as asked for if its name occurs in the name of the current task, and is then
  // played even if it was played today.
  const asked = tables.live_type.filter(({ name }) => player.task.name.includes(name));
  const unplayed = tables.live_type.filter(({ id }) => !player.role.today(`showPlayed:${id}`));
  for (const { id } of asked.length ? asked : unplayed) show(player, id);
}

/** Taps three of four good lines. */
function show(player: Player, type_id: number) {
  const { room } = player.role;
  player.ask('m_live_type_enter_tos', { type_id });
  // A refused entry leaves no show and skips the loop. Otherwise the second spent at its end is
  // what lets the show run out.
  while (room.show) {
    for (const [seq, { type }] of Object.entries(room.show.flying)) {
      // Lines whose number is divisible by 4 are left alone: of 1 to 8, the good ones among 1, 2,
      // 3, 5, 6 and 7 are tapped.
      if (type === LineType.good && Number(seq) % 4) player.ask('m_live_type_chat_tos', { chat_seq: Number(seq) });
    }
    player.spend(1);
  }
}

function contests(player: Player) {
  for (const match_id of [102, 303].filter(id => !player.role.today(`contestEntered:${id}`))) {
    player.ask('m_match_enter_tos', { match_id });
    // The contest goes on by the clock, so the player waits in steps of 15 seconds until the role
    // has none.
    while (player.role.contest) player.spend(15);
  }
}

function welfare(player: Player) {
  player.repeat(15, () => player.ask('m_gift_signin_tos'));
  // Every id is simply tried, and the server refuses what isn't due.
  for (const id of [1, 2, 3, 4, 5, 6]) {
    for (const name of ['m_gift_level_tos', 'm_gift_signin_total_tos'] as const)
      player.repeat(5, () => player.ask(name, { id }));
    player.repeat(5, () => player.ask('m_common_daily_energy_get_tos', { key: id }));
  }
}

/**
 * Numbers are links, as in the tasks; stage stands for the links that are ids of stages. Callers
 * that care whether a feature is open must ask isOpen themselves.
 */
export const places: Record<number | 'stage', Place> = {
  stage,
  2: welfare,
  3: sweep,
  5: cards,
  7(player) {
    for (const { id } of tables.beauty) {
      // A success ends the visit after a minute; the rest of the list has to wait for the next
      // one.
      if (player.ask('m_beauty_compose_tos', { id }).succ) return player.spend(60);
      player.repeat(25, () => player.ask('m_beauty_date_tos', { id }), 3);
      player.repeat(3, () => player.ask('m_beauty_gift_tos', { id }));
      player.repeat(15, () => player.ask('m_beauty_doll_get_tos', { beauty_id: id, times: 1 }));
      for (const wish_id of [1, 2, 3, 4, 5]) player.repeat(8, () => player.ask('m_beauty_wish_tos', { id, wish_id }));
    }
  },
  8: player => player.repeat(15, () => player.ask('m_car_gift_tos')),
  9(player) {
    for (const { id } of tables.fashion) player.repeat(20, () => player.ask('m_fashion_upgrade_tos', { id }));
  },
  10: wear,
  11: player => player.repeat(3, () => player.ask('m_equip_strong_tos', { pos_id: 0 })),
  12(player) {
    for (const { id: gem_id, pos_id: parts } of tables.equip_gem) {
      for (const { pos_id, holes } of player.role.parts.filter(part => parts.includes(part.pos_id))) {
        // Holes are filled in order: with two entries in holes, the gem goes into hole 3.
        const hole_id = (holes?.length ?? 0) + 1;
        player.repeat(15, () => player.ask('m_equip_gem_inlay_tos', { pos_id, hole_id, gem_id }), 1);
      }
    }
  },
  13(player) {
    // Takes up to three spares whose cfg_id ends in 140; the piece asked for has the first one's
    // number plus 11, so 5140 leads to 5151.
    const spares = player.role.equipment.filter(({ cfg_id, pos_id }) => !pos_id && cfg_id % 1000 === 140).slice(0, 3);
    const fields = { cfg_id: (spares[0]?.cfg_id ?? 0) + 11, meta_ids: spares.map(({ id }) => id) };
    player.repeat(30, () => player.ask('m_equip_compound_tos', fields), 1);
  },
  14: player => onEachPart(player, pos_id => player.ask('m_equip_refine_tos', { pos_id }), 1),
  15(player) {
    if (!player.guild) player.repeat(40, () => player.ask('m_guild_request_tos', { guild_id: 1006 }), 1);
    player.repeat(10, () => player.ask('m_guild_sign_tos', { id: 1 }));
  },
  16(player) {
    const [{ role_id }] = people;
    player.ask('m_friend_apply_tos', { target_id: role_id });
    player.spend(30);
    player.repeat(30, () => player.ask('m_live_enter_tos', { role_id }), 1);
    // Leaves the other's room again, so that the places visited afterwards don't find the player
    // still in it.
    player.ask('m_live_leave_tos');
  },
  19(player) {
    // Finished trainings are collected first, since the new one at index 1 may need the place of
    // an old one.
    player.repeat(5, () => player.ask('m_card_train_finish_tos', { finish_list: [1, 2] }));
    player.repeat(25, () => player.ask('m_card_train_tos', { index: 1, card_id: 2001, type: 2 }));
  },
  20(player) {
    const { role } = player;
    for (const { id, careers } of role.departments) {
      // Looks through the posts of all departments at each call, so a friend appointed a moment
      // ago isn't offered to the next department.
      const isFree = (card: number) => !role.departments.some(one => one.careers.some(post => post.card_id === card));
      const card_id = role.cards.find(card => isFree(card.id) && row('card', card.id)?.circle_id.includes(id))?.id;
      if (card_id && !careers.length)
        player.repeat(20, () => player.ask('m_comp_appoint_tos', { unit_id: id, career_id: 6, card_id }), 1);
      player.repeat(15, () => player.ask('m_comp_unit_uplev_tos', { id }));
    }
  },
  21(player) {
    for (const { id } of tables.live_dress)
      player.repeat(20, () => player.ask('m_live_dress_active_tos', { dress_id: id }));
  },
  22: room,
  23: shows,
  72(player) {
    const item_id = player.role.goods.find(({ bind }) => !bind)?.type_id;
    player.repeat(30, () => player.ask('m_ex_sale_tos', { type_id: 31, item_id, amount: 1, price: 8, pass: '' }), 1);
  },
  /** The best slot that can be won, once a day. */
  28(player) {
    const { role } = player;
    // Comes before the check for today's battle, so that it happens on each visit.
    player.ask('m_occupy_pick_tos', { type: 1 });
    if (role.today('battleFought:1')) return;
    const { data } = player.ask('m_occupy_list_tos', { data: tables.billboard.map(({ id }) => id) });
    // Slots without a power of their own count with that of their table row. A role of 10000 dares
    // those below 9000.
    const beatable = data.filter(
      slot => (slot.power || (row('billboard', slot.area_id)?.power ?? 0)) < 0.9 * role.power,
    );
    const [area_id] = beatable.map(slot => slot.area_id);
    player.ask('m_occupy_info_tos', { area_id });
    player.repeat(battleTime + 20, () => player.ask('m_occupy_start_tos', { area_id }), 1);
  },
  29(player) {
    const { role } = player;
    // The last row that fits wins: its power is below nine tenths of the role's, its stage has
    // stars and the club was never beaten.
    const club_id = tables.talent_fight.findLast(
      ({ id, power, conds }) => power < 0.9 * role.power && role.stars[conds] && !role.total(`clubWon:${id}`),
    )?.id;
    if (club_id) player.repeat(battleTime, () => player.ask('m_club_start_tos', { club_id }), 1);
  },
  30: contests,
  33(player) {
    // A role without a promotion counts as 0 and meets examiner 1; after the last one there is no
    // row and nothing is asked.
    const examiner = row('prestige_npc', (player.role.base.prestige ?? 0) + 1);
    if (examiner && player.role.power > 1.05 * examiner.power)
      player.repeat(battleTime, () => player.ask('m_prestige_start_tos'), 1);
  },
  60(player) {
    player.ask('m_chat_msg_tos', { channel_id: ChatMsgType.World, body: '大家好' });
    player.spend(25);
  },
  61: player => player.repeat(20, () => player.ask('m_rank_worship_worship_tos', { id: 1 })),
  62(player) {
    // Each try takes 10 seconds, but only a gift that was really picked counts, so this goes on
    // until there are two.
    for (let left = 2; left > 0; player.spend(10)) if (player.ask('m_live_pick_gift_tos').succ) left--;
  },
  63(player) {
    if (player.ask('m_letter_attach_onekey_tos').list?.length) player.spend(15);
  },
  64(player) {
    for (const { id } of tables.gift_seven) player.repeat(20, () => player.ask('m_gift_seven_day_tos', { id }));
  },
  65: player => player.repeat(2, () => player.ask('m_card_upgrade_tos', { id: 2001, cnt: 1 }), 9),
  66: player => onEachPart(player, pos_id => player.ask('m_equip_suit_tos', { pos_id }), 1),
  67(player) {
    wear(player);
    onEachPart(player, pos_id => player.ask('m_equip_upstep_tos', { pos_id }));
  },
  68: player => onEachPart(player, pos_id => player.ask('m_equip_fresh_tos', { pos_id, locks: [] }), 1),
  70: shows,
  71: contests,
};

/** Whatever has a red point and only wants a tap. */
function collect(player: Player) {
  const { ask, role } = player;
  // Takes each award at most once; the asks below may well be refused.
  const claim = (step: () => { succ: boolean }) => player.repeat(3, step, 1);
  claim(() => ask('m_live_offline_award_tos'));
  for (const { id, state } of ask('m_mission_list_tos').list) {
    // The current main task is left out, so that a round of chores doesn't move the road on.
    if (state === MissionState.done && id !== role.mainMission) claim(() => ask('m_mission_commit_tos', { id }));
  }
  for (const { id } of tables.active) claim(() => ask('m_liveness_get_tos', { id }));
  for (const { id } of tables.functionOpen) claim(() => ask('m_open_get_tos', { id }));
  for (const { id, state } of ask('m_goal_list_tos').list) {
    if (state === ItemState.claimable) claim(() => ask('m_goal_commit_tos', { id }));
  }
  for (const { id, state } of ask('m_seven_target_query_tos').target_list ?? []) {
    if (state === ItemState.claimable) claim(() => ask('m_seven_target_commit_tos', { id }));
  }
  for (const { id: chapter_id, star: stars } of tables.chapter) {
    // This answer is judged by its error, so it is turned into the succ that claim expects.
    for (const star of stars)
      claim(() => ({ succ: !ask('m_dungeon_get_chapter_award_tos', { chapter_id, star }).error }));
  }
}

/** What an eager player does between two tasks. */
export function followOffers(player: Player) {
  wearBetter(player);
  for (const link of [5, 22]) places[link](player, link);
}

/** The round of a player who comes back, or whose task takes more than a visit. */
export function chores(player: Player, isEnough = () => false) {
  collect(player);
  use(player, crate);
  // The order counts: what earlier places bring in, such as gifts, sweeps and new pieces, can be
  // spent at later ones.
  for (const link of [63, 2, 64, 22, 21, 3, 10, 67, 68, 11, 12, 14, 5, 7, 8, 9, 15, 20, 33, 28, 29, 23]) {
    // Asked between places, so a place that was begun is finished, and the rest of the round is
    // dropped.
    if (isEnough()) return;
    if (player.isOpen(link)) places[link](player, link);
  }
  // Lets time pass even if everything was refused, so that a caller who repeats rounds by the
  // clock still gets on.
  player.spend(10);
}
