// biome-ignore-all format: one declaration a line
/** The game server's protocol, declared once for client and server: `tools/build/messages.ts` writes the classes and the codec. */

type Scalar = 'Int32' | 'Int16' | 'long' | 'Boolean' | 'string' | 'bytes' | 'p_msg';
/**
 * A template literal type that accepts any string starting with `p_`, so it checks the prefix and
 * not whether such a record exists. It is the default for `Known` because `records` cannot name
 * its own keys while it is still being declared. Inside `records`, a nested type such as 'p_attr'
 * is therefore checked for its spelling only up to the underscore, and a mistyped ending still
 * compiles. `messages` passes the real key list instead and gets the strict check. 'p_msg' also
 * appears in `Scalar`, so it is accepted whichever names `Known` holds.
 */
type AnyRecord = `p_${string}`;
/** Fields in wire order; a type may name its default. */
export type Fields<Known extends string = AnyRecord> = Record<string, Scalar | Known | `${Scalar | Known}[]` | `${Scalar} = ${number | boolean}`>;

/** `tos` goes to the server, `toc` to the client. */
export interface Message<Known extends string = AnyRecord> {
  /**
   * One number covers both directions: 202 is the login request as `tos` and the login answer as
   * `toc`, so the direction is needed as well as the id to pick the field list. The type is a
   * plain number, so the compiler accepts a duplicate; uniqueness has to be kept by hand. In
   * `messages` each feature block has its own hundred and starts at 02, for example 502 to 506 for
   * the bag and 602 to 603 for unlocks. Gaps such as 307 are allowed, and closing one by
   * renumbering would change the protocol for both sides.
   */
  id: number;
  /**
   * Leaving this out and giving an empty object mean different things. `fight_skip` has `tos: {}`,
   * a message the client can send that carries no fields, while `client_close` has no `tos`, so no
   * client-to-server form is declared for it. Dropping an empty `{}` as if it were noise would
   * remove that direction. A `tos` also does not imply an answer under the same id: `fight_skip`,
   * `chat_bubble_use` and `mission_story` declare no `toc`.
   */
  tos?: Fields<Known>;
  /**
   * Independent of `tos`: an entry with only `toc`, such as `bag_update_notice`, has no request
   * under its id, so a receiver cannot assume that it asked for it. The two lists share no fields
   * even where names match. In `card_train_finish`, `finish_list` is 'Int32[]' going up and
   * 'p_kvi[]' coming down, and in `rank_list` only the `tos` side gives `page_num` a default of 1.
   * Changing a field in one direction therefore leaves the other as it was, and both need a look.
   */
  toc?: Fields<Known>;
}

/**
 * Structures that messages and other records embed by name. The names are strings, so order
 * between records is free: `p_fight_player` uses 'p_attr' long before it is declared. Order within
 * a record is not free, since it is the wire order; inserting, moving or retyping a field changes
 * the layout of every message that reaches the record, also through nesting. Field names must not
 * look like whole numbers, because JavaScript lists such keys first, whatever their written
 * position. `satisfies` checks the shape yet keeps the literal keys, which `messages` needs for
 * its list of known names; a type annotation would widen them to string.
 */
export const records = {
  p_kvi: { key: 'Int32', value: 'Int32' },
  p_kvi2: { key: 'long', value: 'Int32' },
  p_kvi3: { key: 'Int32', value: 'long' },
  p_msg: { id: 'Int32', msg: 'string' },
  p_fight_player: { role_id: 'long', role_name: 'string', level: 'Int32', fashion: 'Int32', attr: 'p_attr', power: 'Int32', hp: 'Int32' },
  p_fight_role_attack: { boss_hp: 'Int32' },
  p_fight_boss_attack: { role_hp: 'Int32' },
  p_letter: { role_id: 'long', seq: 'Int32', sender_id: 'long', type: 'Int16', sender_name: 'string', title: 'p_msg', has_read: 'Int32 = 1', text: 'p_msg', attachment: 'p_award[]', recv_time: 'Int32' },
  p_award: { type: 'Int32', param: 'Int32', count: 'Int32 = 1', bind: 'Boolean', weight: 'Int32', goods: 'p_goods', ext: 'p_kvi[]' },
  p_role_base: { role_id: 'long', role_name: 'string', account_name: 'string', sex: 'Int32 = 1', create_time: 'Int32', agent_id: 'Int32', server_id: 'Int32', platform: 'string', guild_id: 'long', last_login_ip: 'string', last_login_time: 'Int32', last_offline_time: 'Int32', level: 'Int32', exp: 'long', ban_chat: 'Int32', hero_id: 'Int32', picture: 'string', energy: 'Int32', last_refresh_energy_time: 'Int32', last_get_free_energy_time: 'Int32', buy_energy_times: 'Int32', last_buy_energy_time: 'Int32', title_id: 'Int32', prestige: 'Int32 = 1', comp_name: 'string', inviter: 'string' },
  p_role_attr: { role_id: 'long', diamond: 'long', gold: 'long', score: 'long', total_pay: 'Int32', candy: 'Int32', diamond_white: 'long', assets: 'long', wish: 'long' },
  p_goods: { id: 'Int32', role_id: 'long', type_id: 'Int32', type: 'Int32', bind: 'Boolean', current_num: 'Int32', start_time: 'Int32', end_time: 'Int32' },
  p_boss_attr: { hp: 'Int32', atk: 'Int32' },
  p_chat_msg: { channel_id: 'Int32', role_id: 'long', role_name: 'string', role_pic: 'string', role_lev: 'Int32', role_vip: 'Int32', role_job: 'Int32', target_id: 'long', bubble: 'Int32', body: 'string', ctime: 'Int32' },
  p_chat_bubble: { id: 'Int32', use: 'Boolean' },
  p_pos: { x: 'Int32', y: 'Int32' },
  p_awards: { type: 'Int16', id: 'Int32', count: 'long' },
  p_vip: { vip_lv: 'Int16', vip_exp: 'Int32', award_state: 'Boolean', buy_state: 'Int16', vip_card: 'Int16', end_time: 'Int32', next_ask_help_time: 'Int32', give_time: 'Int32', get_give_state: 'Int16' },
  p_vip_free: { get0: 'Boolean', get1: 'Boolean', can_get1: 'Boolean' },
  p_attr: { meili: 'Int32', caiyi: 'Int32', kongchang: 'Int32', jiaoji: 'Int32', yunying: 'Int32', gongguan: 'Int32', xijin: 'Int32', market: 'Int32' },
  p_dungeon: { dungeon_id: 'Int32', star: 'Int16', last_fight_time: 'Int32', fight_times: 'Int32' },
  p_sweep_award: { items: 'p_awards[]' },
  p_chapter: { chapter_id: 'Int32', awards: 'Int32[]' },
  p_shop_goods: { id: 'Int32', type_id: 'Int32', amount: 'Int32', price_type: 'Int32', price: 'Int32', type: 'Int32', daily_cnt: 'Int16', total_cnt: 'Int16', weekly_cnt: 'Int16', discount: 'Int16', order: 'Int16' },
  p_car: { id: 'Int32', level: 'Int32', exp: 'Int32', star: 'Int32', effect: 'p_kvi[]', skills: 'Int32[]', charm: 'Int32', component: 'p_kvi[]' },
  p_car_style: { id: 'Int32', star: 'Int32', charm: 'Int32', skills: 'Int32[]', effect: 'p_kvi[]' },
  p_car_info: { level: 'Int32', exp: 'Int32', show: 'Int32', style: 'p_car_style[]', component: 'p_kvi[]', charm: 'Int32', skills: 'Int32[]', effect: 'p_kvi[]' },
  p_title: { id: 'Int32', ctime: 'Int32', etime: 'Int32', active: 'Boolean' },
  p_ex: { id: 'long', role_id: 'long', role_name: 'string', type_id: 'Int32', base_id: 'Int32', amount: 'Int32', price: 'Int32', color: 'Int32', sex: 'Int16', lev: 'Int16', step: 'Int16', star: 'Int16', ext: 'p_kvi[]', pass: 'Boolean', ctime: 'Int32' },
  p_beauty: { id: 'Int32', level: 'Int32', exp: 'Int32', wish: 'Int32', date_id: 'Int16', skills: 'Int32[]', skin: 'Int16', bg: 'Int16', power: 'Int32', charm: 'Int32', effect: 'p_kvi[]', gift_charm: 'Int32', wish_charm: 'Int32' },
  p_beauty_times: { id: 'Int32', item: 'Int32', times: 'Int32' },
  p_beauty_date: { hp: 'Int16', next_time: 'Int32', story: 'p_kvi[]' },
  p_beauty_skin: { id: 'Int32', star: 'Int16', charm: 'Int32', effect: 'p_kvi[]' },
  p_party_item: { id: 'Int32', state: 'Int16', cur: 'Int32', cnt: 'Int32' },
  p_party: { id: 'Int32', time: 'Int32', level: 'Int32', items: 'p_party_item[]' },
  p_client_award: { id: 'Int32', times: 'Int32' },
  p_comp: { units: 'p_comp_unit[]' },
  p_comp_unit: { id: 'Int16', lev: 'Int16', careers: 'p_comp_career[]' },
  p_comp_career: { id: 'Int16', card_id: 'Int32' },
  p_invest: { type: 'Int16', time: 'Int16', state: 'Int32' },
  p_guild: { row: 'Int16', guild_id: 'Int32', guild_name: 'string', guild_lv: 'Int16', badge: 'Int16', president: 'long', president_name: 'string', cur_mem: 'Int16', max_mem: 'Int16', power: 'Int32', announcement: 'string', create_time: 'Int32', request_cond: 'Int16', requested: 'Boolean' },
  p_guild_event: { event_id: 'Int16', args: 'string[]', create_time: 'Int32' },
  p_guild_info: { guild_id: 'Int32', guild_name: 'string', president: 'long', president_name: 'string', badge: 'Int16', level: 'Int16', exp: 'Int32', rank: 'Int32', cur_mem: 'Int16', max_mem: 'Int16', power: 'Int32', announcement: 'string', inner_announcement: 'string', request_cond: 'Int16', mem_list: 'p_role_guild[]', event_list: 'p_guild_event[]', request_list: 'p_guild_request[]' },
  p_guild_request: { role_id: 'long', role_name: 'string', head: 'string', level: 'Int32', vip_level: 'Int32', power: 'Int32', ctime: 'Int32' },
  p_guild_invite: { role_id: 'long', role_name: 'string', guild_id: 'Int32', guild_name: 'string' },
  p_role_guild: { role_id: 'long', name: 'string', picture: 'string', level: 'Int32', vip_lv: 'Int16', job: 'Int16', power: 'Int32', rpk_num: 'Int32', online_state: 'Int16', act_time: 'Int32', join_time: 'Int32', challenge_win_times: 'Int32', last_challenge_win_time: 'Int32', match_times: 'Int16', live_times: 'Int16' },
  p_role_guild_info: { sign_time: 'Int32', sign_id: 'Int16' },
  p_store_log: { name: 'string', act: 'Int16', equip_id: 'Int32', ctime: 'Int32' },
  p_question: { state: 'Int16', id: 'Int16', qid: 'Int32', time: 'Int32', score: 'Int32', answer: 'Int16', count: 'Int16', awards: 'p_awards[]' },
  p_redpacket_role: { role_id: 'long', role_name: 'string', hero_id: 'Int32', val: 'Int32', ctime: 'Int32' },
  p_redpacket: { id: 'long', cfg_id: 'Int32', role_id: 'long', role_name: 'string', hero_id: 'Int32', guild_id: 'long', guild_name: 'string', left_val: 'Int32', roles: 'p_redpacket_role[]', ctime: 'Int32' },
  p_kvs: { key: 'long', val: 'string' },
  p_role: { id: 'long', name: 'string', head: 'string', sex: 'Int16', fashion: 'Int16' },
  p_check: { role_id: 'long', name: 'string', head: 'string', state: 'Boolean' },
  p_offline: { time: 'Int32', award: 'p_awards[]' },
  p_live_gift: { gift_id: 'Int16', gift_num: 'Int16' },
  p_live_guest: { id: 'long', name: 'string', head: 'string', vip: 'Int16', level: 'Int16', power: 'Int32', value: 'Int32' },
  p_live_chat: { role_id: 'long', role_name: 'string', role_head: 'string', live_level: 'Int16', chat_index: 'Int16', chat_time: 'Int32', chat_body: 'string', gift_id: 'Int16', gift_num: 'Int16', repeat_times: 'Int16', chat_type: 'Int16', chat_seq: 'Int32' },
  p_live_rank_data: { recv_id: 'long', recv_name: 'string', recv_head: 'string', recv_num: 'Int16', give_id: 'long', give_name: 'string', give_num: 'Int16' },
  p_live_last_rank: { gift_type: 'Int32', recv_id: 'long', recv_name: 'string', recv_head: 'string', recv_num: 'Int32', give_id: 'long', give_name: 'string', give_num: 'Int32' },
  p_live_dress: { id: 'Int16', star: 'Int16', charm: 'Int32' },
  p_live_have_dress: { data: 'p_live_dress[]' },
  p_live_type: { id: 'Int32', have: 'Int16', buys: 'Int16' },
  p_live_data: { type: 'Int32', start: 'Int32', score: 'Int32', award: 'p_awards[]', roles: 'p_role[]' },
  p_live_party: { type: 'Int32', time: 'Int32', score: 'Int32', share: 'Int16[]' },
  p_live_skill_cd: { type: 'Int16', end_time: 'Int32' },
  p_live_skill_times: { type: 'Int16', times: 'Int32' },
  p_live_skill_effect: { skill_id: 'Int16', start_time: 'Int32' },
  p_card: { id: 'Int32', level: 'Int32', star: 'Int32', stage: 'Int32', attr: 'p_attr', mng_lv: 'Int32', mng_exp: 'Int32', exp: 'long', pdmg: 'Int32', ctime: 'Int32', job: 'Int32', active_job: 'Int32[]' },
  p_card_train: { index: 'Int16', card_id: 'Int32', type: 'Int16', stime: 'Int32', etime: 'Int32' },
  p_mission: { id: 'Int16', type: 'Int16', cur: 'Int32', need: 'Int32', cnt: 'Int32', total_cnt: 'Int32', state: 'Int16' },
  p_match_rank: { leader: 'string', member: 'string[]', consume: 'Int32' },
  p_team_role: { role_id: 'long', name: 'string', sex: 'Int16', head: 'string', level: 'Int32', power: 'Int32', online: 'Boolean', fashion: 'Int16', vip_level: 'Int16' },
  p_club: { club_id: 'Int16', refresh: 'Int32', times: 'Int16' },
  p_equip: { cfg_id: 'Int32', id: 'Int32', bind: 'Boolean', ext_attrs: 'p_kvi[]', power: 'Int32', pos_id: 'Int32' },
  p_equip_pos: { pos_id: 'Int32', id: 'Int32', strong: 'Int32', refine: 'Int32', suit_lv: 'Int32', holes: 'p_equip_hole[]', fresh: 'p_equip_fresh' },
  p_equip_hole: { hole_id: 'Int32', gem_id: 'Int32' },
  p_equip_fresh: { vals: 'Int32[]', color_fail_times: 'Int32[]' },
  p_goal: { id: 'Int32', type: 'Int16', count: 'Int32', state: 'Int32' },
  p_fashion: { id: 'Int16', star: 'Int16', attrs: 'p_kvi[]' },
  p_rank_row: { row: 'Int32', role_id: 'long', name: 'string', sex: 'Int32 = 1', guild: 'string', icon: 'string', elements: 'Int32[]', args: 'Int32[]' },
  p_pay_activity: { role_id: 'long', diamond: 'long', last_day: 'Int32', last_day_diamond: 'Int32', last_open_week: 'Int32', last_open_week_diamond: 'Int32', first_pay_reward_flag: 'Int16', acc_pay_reward_flags: 'Int16[]', acc1day_lev: 'Int16', acc1day_reward_flags: 'Int16[]', acc3day_reward_flags: 'p_kvi[]' },
  p_beauty_doll: { id: 'Int32', satisfy: 'Int16', state: 'Int16' },
  p_challenge_info: { role_id: 'long', name: 'string', sex: 'Int16', skin: 'Int16', power: 'Int32', used_dress: 'Int32[]', state: 'Int16' },
  p_role_challenge_info: { role_id: 'long', last_refresh: 'Int32', refresh_times: 'Int32', target_guild_name: 'string', target: 'p_challenge_info[]', got_reward: 'Int16[]', challenge_progress: 'Int32' },
  p_challenge_times: { role_id: 'long', win_times: 'Int32', last_win_time: 'Int32' },
  p_occupy_show: { area_id: 'Int32', role_id: 'long', name: 'string', sex: 'Int32', head: 'string', level: 'Int32', power: 'Int32', guild: 'string', fashion: 'Int16', dresses: 'Int16[]', protect: 'Int32', battle: 'Int32' },
  p_occupy_info: { role_id: 'long', name: 'string', head: 'string', vip: 'Int32', power: 'Int32', capture: 'Int32', protect: 'Int32', battle: 'Int32', product: 'p_awards[]' },
  p_occupy_award: { area_id: 'Int32', index: 'Int16', type: 'Int16', time: 'Int32', name: 'string', item: 'p_awards[]' },
  p_battle: { id: 'long', name: 'string', sex: 'Int32', power: 'Int32', fashion: 'Int16', score: 'Int32' },
  p_seven_target: { id: 'Int32', count: 'Int32', state: 'Int32' },
  p_friend_info: { role_id: 'long', name: 'string', hero_id: 'Int16', level: 'Int16', power: 'Int32', vip: 'Int16', is_online: 'Boolean', last_offline_time: 'Int32', match_times: 'Int16', live_times: 'Int16' },
  p_info: { role_id: 'long', name: 'string', sex: 'Int16', hero_id: 'Int16', skin: 'Int16', level: 'Int16', power: 'Int32', vip: 'Int32', dresses: 'Int16[]', beauty_id: 'Int32', beauty_level: 'Int16', beauty_star: 'Int16', beauty_skin: 'Int32', beauty_charm: 'Int32', beauty_total_charm: 'Int32', car_id: 'Int32', car_level: 'Int32', car_power: 'Int32', guild: 'string' },
} satisfies Record<string, Fields>;

/**
 * Each field type is checked against the actual keys of `records`, so a misspelt record name, or
 * removing a record still in use here, fails to compile. Nesting is followed by name: in
 * `dungeon_sweep`, `awards` is 'p_sweep_award[]', each of those holds `items` as 'p_awards[]', and
 * each of these is `type`, `id`, `count`, which makes a list of lists. Many answers carry `succ`
 * and `reason`, but their position varies and some have neither: `bag_sell_list` puts `coins`
 * between them, and `dungeon_enter` reports an `error` number instead. Code handling answers in
 * general cannot rely on either field.
 */
export const messages = {
  // account: login, role selection and creation, kick-off, developer commands
  client_login: { id: 202, tos: { account: 'string', server_id: 'Int32', agent_id: 'Int32', log_agent_id: 'Int32', sdk_type: 'Int32', is_release: 'Boolean', name: 'string', token: 'string', ext: 'string', client_version: 'string', device_id: 'string', client_info: 'string', time: 'Int32', cm: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', account: 'string', has_role: 'Boolean', roles: 'p_role_base[]', last_role: 'long', sdk_result: 'string' } },
  client_select: { id: 203, tos: { role_id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  client_create_role: { id: 204, tos: { role_name: 'string', sex: 'Int32', hero_id: 'Int32', skin: 'Int16', inviter: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg', role_id: 'long', role_name: 'string' } },
  client_enter_game: { id: 205, toc: { succ: 'Boolean', role_id: 'long', role_base: 'p_role_base', role_attr: 'p_role_attr', udp_port: 'Int32', server_time: 'Int32', server_open_time: 'Int32' } },
  client_exe_cmd: { id: 206, tos: { cmd: 'string' }, toc: { exeok: 'Boolean', result: 'string' } },
  client_close: { id: 207, toc: { type: 'Int32' } },
  client_ext_host: { id: 208, toc: { host: 'string', port: 'Int32' } },
  client_rename: { id: 209, toc: { name: 'string' } },

  // card fights
  fight_error: { id: 302, toc: { succ: 'Boolean' } },
  fight_load: { id: 303, tos: { process: 'Int32' }, toc: { role_id: 'long', process: 'Int32' } },
  fight_load_complete: { id: 304, toc: { time: 'Int32 = 3' } },
  fight_start: { id: 305, toc: { players: 'p_fight_player[]', random_seed: 'Int32', fight_type: 'Int32', server_time: 'Int32', dungeon_id: 'Int32' } },
  fight_dungeon_end: { id: 306, toc: { dungeon_id: 'Int32', win: 'Boolean', star: 'Int32', items: 'p_awards[]', add_exp: 'Int32', add_gold: 'Int32', rem_hp: 'Int32', all_hp: 'Int32', boss_rem_hp: 'Int32' } },
  fight_skip: { id: 308, tos: {} },
  fight_leave: { id: 309, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  fight_reset: { id: 310, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  fight_frame: { id: 311, toc: { data: 'bytes' } },

  // common role state: energy, effects, experience, world level, feedback
  common_attr_notice: { id: 402, toc: { up: 'p_kvi3[]' } },
  common_update_energy: { id: 403, toc: { succ: 'Boolean', energy: 'Int32', times: 'Int32', reason: 'p_msg' } },
  common_get_free_energy: { id: 404, tos: {}, toc: { ret: 'Int32' } },
  common_check_energy: { id: 405, tos: {} },
  common_buy_energy: { id: 406, tos: {}, toc: { succ: 'Boolean', energy: 'Int32', reason: 'p_msg' } },
  common_level_up: { id: 407, toc: { level: 'Int32', add_exp: 'long', now_exp: 'long' } },
  common_add_exp: { id: 408, toc: { now_exp: 'long' } },
  common_power_change: { id: 409, toc: { attr: 'p_attr', boss_attr: 'p_boss_attr', player_attr: 'p_attr', power: 'Int32', comp_attr: 'p_attr' } },
  common_effect: { id: 410, tos: {}, toc: { effect_list: 'p_kvi[]' } },
  common_exp_mul: { id: 411, tos: {}, toc: { start_time: 'Int32', mul_time: 'p_kvi[]' } },
  common_daily_energy_info: { id: 412, tos: {}, toc: { states: 'p_kvi[]' } },
  common_daily_energy_get: { id: 413, tos: { key: 'Int16', is_buy: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg', key: 'Int16', states: 'p_kvi[]' } },
  common_world_lv: { id: 414, tos: {}, toc: { world_lv: 'Int16' } },
  common_complaint: { id: 415, tos: { type: 'Int16', context: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg' } },

  // bag
  bag_get_bag_info: { id: 502, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', goods_list: 'p_goods[]' } },
  bag_sell_goods: { id: 503, tos: { goods_id: 'Int32', num: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  bag_sell_list: { id: 504, tos: { list: 'Int32[]' }, toc: { succ: 'Boolean', coins: 'p_awards[]', reason: 'p_msg' } },
  bag_tidy_goods: { id: 505, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', goods_list: 'p_goods[]' } },
  bag_update_notice: { id: 506, toc: { goods_list: 'p_goods[]' } },

  // feature unlocks
  open_get: { id: 602, tos: { id: 'Int32' }, toc: { succ: 'Boolean', id: 'Int32', awards: 'p_awards[]', reason: 'p_msg' } },
  open_list: { id: 603, tos: {}, toc: { succ: 'Boolean', list: 'p_kvi[]', reason: 'p_msg' } },

  // item use and synthesis
  item_use: { id: 702, tos: { goods_id: 'Int32', use_num: 'Int32', use_args: 'string[]' }, toc: { succ: 'Boolean', reason: 'p_msg', awards: 'p_awards[]' } },
  item_compound: { id: 703, tos: { meta_id: 'Int32', times: 'Int16' }, toc: { succ: 'Boolean', item: 'Int32', num: 'Int32', reason: 'p_msg' } },

  // chat
  chat_error: { id: 802, toc: { reason: 'p_msg' } },
  chat_history: { id: 803, toc: { list: 'p_chat_msg[]' } },
  chat_msg: { id: 804, tos: { channel_id: 'Int32', target_id: 'long', body: 'string', is_auto_send: 'Boolean' }, toc: { data: 'p_chat_msg' } },
  chat_recall: { id: 805, toc: { role_id: 'long' } },
  chat_bubble_list: { id: 806, tos: {}, toc: { list: 'p_chat_bubble[]' } },
  chat_bubble_use: { id: 807, tos: { id: 'Int32' } },
  chat_notice: { id: 808, toc: { data: 'p_msg', param1: 'long', param2: 'Int32' } },
  chat_notice_sys: { id: 809, toc: { data: 'p_msg' } },

  // mail
  letter_send_letter: { id: 902, tos: { recv_id: 'long', title: 'string', text: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  letter_get_mailbox: { id: 903, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', recv_letters: 'p_letter[]' } },
  letter_read_letter: { id: 904, tos: { seq: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', seq: 'Int32' } },
  letter_delete_letter: { id: 905, tos: { seq: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', seq: 'Int32' } },
  letter_get_attach: { id: 906, tos: { seq: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', seq: 'Int32', award: 'p_award[]' } },
  letter_new_letter: { id: 907, toc: { new_letter: 'p_letter' } },
  letter_delete_onekey: { id: 908, tos: {}, toc: { del_list: 'Int32[]' } },
  letter_attach_onekey: { id: 909, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', list: 'Int32[]' } },

  // payment
  pay_result: { id: 1002, toc: { succ: 'Boolean', result: 'Boolean', role_id: 'long', pay_id: 'Int32', pay_type: 'Int32', reason: 'p_msg' } },
  pay_get_info: { id: 1003, tos: {}, toc: { succ: 'Boolean', data: 'p_pay_activity', reason: 'p_msg' } },
  pay_first_pay: { id: 1004, tos: {}, toc: { succ: 'Boolean', awards: 'p_awards[]', reason: 'p_msg' } },
  pay_gain_pay: { id: 1005, tos: { pos: 'Int16' }, toc: { succ: 'Boolean', awards: 'p_awards[]', reason: 'p_msg' } },
  pay_daily_info: { id: 1006, tos: { ids: 'Int32[]' }, toc: { succ: 'Boolean', pay_cnts: 'p_kvi[]', reason: 'p_msg' } },
  pay_shop_info: { id: 1007, tos: {}, toc: { succ: 'Boolean', pay_cnts: 'p_kvi[]', reason: 'p_msg' } },

  // VIP
  vip_info: { id: 1102, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', vip: 'p_vip', vip_free: 'p_vip_free' } },
  vip_get: { id: 1105, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', vip: 'p_vip', awards: 'p_awards[]' } },
  vip_buy_card: { id: 1106, tos: { type: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', vip: 'p_vip', vip_free: 'p_vip_free' } },
  vip_buy_award: { id: 1107, tos: { id: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', awards: 'p_awards[]' } },
  vip_ask_help: { id: 1108, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', vip: 'p_vip' } },
  vip_give_card: { id: 1109, tos: { target_id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg', vip: 'p_vip' } },
  vip_recv_card: { id: 1110, toc: { from_id: 'long', card_id: 'Int16', vip: 'p_vip' } },
  vip_get_give_award: { id: 1111, tos: { id: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', vip: 'p_vip', awards: 'p_awards[]' } },

  // streamer cards
  card_info: { id: 1202, tos: {}, toc: { succ: 'Boolean', card_list: 'p_card[]', reason: 'p_msg' } },
  card_add: { id: 1203, toc: { succ: 'Boolean', card_id: 'Int32', new_card: 'p_card', awards: 'p_awards[]', reason: 'p_msg' } },
  card_buy: { id: 1204, tos: { id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  card_update: { id: 1205, toc: { new_card: 'p_card' } },
  card_upgrade: { id: 1206, tos: { id: 'Int32', cnt: 'Int32 = 1' }, toc: { succ: 'Boolean', new_card: 'p_card', reason: 'p_msg' } },
  card_upstar: { id: 1207, tos: { id: 'Int32', flag: 'Boolean' }, toc: { succ: 'Boolean', new_card: 'p_card', reason: 'p_msg' } },
  card_upstage: { id: 1208, tos: { id: 'Int32' }, toc: { succ: 'Boolean', new_card: 'p_card', reason: 'p_msg' } },
  card_train_info: { id: 1209, tos: {}, toc: { succ: 'Boolean', train_list: 'p_card_train[]', index_list: 'Int16[]', reason: 'p_msg' } },
  card_train: { id: 1210, tos: { index: 'Int16', card_id: 'Int32', type: 'Int32' }, toc: { succ: 'Boolean', new_train: 'p_card_train', reason: 'p_msg' } },
  card_train_finish: { id: 1211, tos: { finish_list: 'Int32[]' }, toc: { succ: 'Boolean', finish_list: 'p_kvi[]', reason: 'p_msg' } },

  // story stages
  dungeon_enter: { id: 1302, tos: { type: 'Int16', dungeon_id: 'Int32' }, toc: { type: 'Int16', dungeon_id: 'Int32', error: 'Int32' } },
  dungeon_list: { id: 1303, tos: { type: 'Int16' }, toc: { type: 'Int16', dungeon_list: 'p_dungeon[]' } },
  dungeon_update: { id: 1304, toc: { type: 'Int16', dungeon: 'p_dungeon' } },
  dungeon_sweep: { id: 1305, tos: { type: 'Int16', dungeon_id: 'Int32', times: 'Int16' }, toc: { type: 'Int16', dungeon_id: 'Int32', times: 'Int16', error: 'Int32', awards: 'p_sweep_award[]' } },
  dungeon_chapter_list: { id: 1306, tos: {}, toc: { chapter_list: 'p_chapter[]' } },
  dungeon_update_chapter: { id: 1307, toc: { chapter: 'p_chapter' } },
  dungeon_get_chapter_award: { id: 1308, tos: { chapter_id: 'Int32', star: 'Int32' }, toc: { chapter_id: 'Int32', star: 'Int32', error: 'Int32', items: 'p_awards[]' } },

  // missions
  mission_list: { id: 1402, tos: {}, toc: { list: 'p_mission[]' } },
  mission_commit: { id: 1403, tos: { id: 'Int16' }, toc: { succ: 'Boolean', mission: 'p_mission', awards: 'p_awards[]', reason: 'p_msg' } },
  mission_update: { id: 1404, toc: { mission: 'p_mission' } },
  mission_story: { id: 1405, tos: { story_id: 'Int32' } },

  // daily liveness
  liveness_info: { id: 1502, tos: {}, toc: { daily_cnt: 'Int32', daily_state: 'Int32', week_cnt: 'Int32', week_state: 'Int32' } },
  liveness_get: { id: 1503, tos: { id: 'Int16', type: 'Int16', is_mul: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg', type: 'Int16', new_state: 'Int32', awards: 'p_awards[]' } },

  // tutorial
  guide_finish: { id: 1602, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guide_new_id: { id: 1603, toc: { guide_id: 'Int32' } },
  guide_store: { id: 1604, tos: { key: 'Int32', value: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', key: 'Int32', value: 'Int32' } },
  guide_client_value: { id: 1605, toc: { list: 'p_kvi[]' } },

  // shops
  shop_get: { id: 1702, tos: { shop_id: 'Int32' }, toc: { shop_id: 'Int32', refresh_time: 'Int32', list: 'p_shop_goods[]' } },
  shop_buy: { id: 1703, tos: { shop_id: 'Int32', id: 'Int32', num: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', shop_id: 'Int32', id: 'Int32', num: 'Int32', awards: 'p_awards[]' } },
  shop_refresh: { id: 1704, tos: { shop_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  shop_server_limit: { id: 1705, tos: {}, toc: { limit: 'p_kvi[]' } },
  shop_act: { id: 1706, tos: {}, toc: { shop_id: 'Int32', refresh_time: 'Int32', list: 'p_shop_goods[]' } },

  // luxury cars
  car_info: { id: 1802, tos: {}, toc: { succ: 'Boolean', level: 'Int32', exp: 'Int32', show: 'Int32', style: 'p_car_style[]', component: 'p_kvi[]', charm: 'Int32', skills: 'Int32[]', effect: 'p_kvi[]', reason: 'p_msg' } },
  car_active: { id: 1803, tos: { id: 'Int32' }, toc: { succ: 'Boolean', car: 'p_car_style', reason: 'p_msg' } },
  car_gift: { id: 1804, tos: { item: 'Int32', num: 'Int32' }, toc: { succ: 'Boolean', info: 'p_car_info', reason: 'p_msg' } },
  car_star: { id: 1805, tos: { id: 'Int32' }, toc: { succ: 'Boolean', car: 'p_car_style', reason: 'p_msg' } },
  car_component: { id: 1806, tos: { id: 'Int32', pos: 'Int32', num: 'Int32' }, toc: { succ: 'Boolean', info: 'p_car_info', reason: 'p_msg' } },
  car_show: { id: 1807, tos: { id: 'Int32' }, toc: { succ: 'Boolean', show: 'Int32', reason: 'p_msg' } },

  // titles
  title_error: { id: 1902, toc: { reason: 'p_msg' } },
  title_list: { id: 1903, tos: {}, toc: { list: 'p_title[]' } },
  title_get: { id: 1904, tos: { id: 'Int32' }, toc: { data: 'p_title' } },
  title_get_main: { id: 1905, tos: {}, toc: { id: 'Int32' } },
  title_set_main: { id: 1906, tos: { id: 'Int32' }, toc: { succ: 'Boolean', id: 'Int32', reason: 'p_msg' } },
  title_active: { id: 1907, tos: { id: 'Int32' }, toc: { succ: 'Boolean', id: 'Int32', reason: 'p_msg' } },

  // fashion
  fashion_info: { id: 2002, tos: {}, toc: { succ: 'Boolean', wear: 'Int16', list: 'p_fashion[]', reason: 'p_msg' } },
  fashion_upgrade: { id: 2003, tos: { id: 'Int16' }, toc: { succ: 'Boolean', fashion: 'p_fashion', reason: 'p_msg' } },
  fashion_dress: { id: 2004, tos: { id: 'Int16' }, toc: { succ: 'Boolean', id: 'Int16', reason: 'p_msg' } },

  // rankings
  rank_list: { id: 2102, tos: { rank_id: 'Int32', page_num: 'Int32 = 1' }, toc: { succ: 'Boolean', rank_id: 'Int32', page_num: 'Int32', total: 'Int32', rows: 'p_rank_row[]', self: 'p_rank_row', reason: 'p_msg' } },
  rank_worship_info: { id: 2103, tos: {}, toc: { succ: 'Boolean', list: 'Int32[]', reason: 'p_msg' } },
  rank_worship_worship: { id: 2104, tos: { id: 'Int32' }, toc: { succ: 'Boolean', list: 'Int32[]', reason: 'p_msg' } },

  // equipment
  equip_error: { id: 2202, toc: { reason: 'p_msg' } },
  equip_list: { id: 2203, tos: {}, toc: { succ: 'Boolean', list: 'p_equip[]', reason: 'p_msg' } },
  equip_get: { id: 2204, tos: { id: 'Int32' }, toc: { succ: 'Boolean', data: 'p_equip', reason: 'p_msg' } },
  equip_mount: { id: 2205, tos: {}, toc: { succ: 'Boolean', list: 'p_equip_pos[]', reason: 'p_msg' } },
  equip_wear: { id: 2206, tos: { id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_compound: { id: 2207, tos: { meta_ids: 'Int32[]', cfg_id: 'Int32' }, toc: { succ: 'Boolean', equip: 'p_equip', reason: 'p_msg' } },
  equip_recyc: { id: 2208, tos: { ids: 'Int32[]' }, toc: { succ: 'Boolean', coins: 'p_awards[]', reason: 'p_msg' } },
  equip_strong: { id: 2209, tos: { pos_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_refine: { id: 2210, tos: { pos_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_gem_inlay: { id: 2211, tos: { pos_id: 'Int32', hole_id: 'Int32', gem_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_gem_uplev: { id: 2212, tos: { pos_id: 'Int32', hole_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_upstep: { id: 2213, tos: { pos_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_upstar: { id: 2214, tos: { pos_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_fresh: { id: 2215, tos: { pos_id: 'Int32', locks: 'Int32[]' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  equip_suit: { id: 2216, tos: { pos_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },

  // welfare gifts and sign-in
  gift_info: { id: 2302, tos: {}, toc: { signin: 'Int32', signin_total: 'Int32', seven_day: 'Int32', open_day: 'Int32', login_day: 'Int32', notice: 'Boolean' } },
  gift_info_level: { id: 2303, tos: {}, toc: { state: 'Int32', left: 'p_kvi[]' } },
  gift_signin: { id: 2304, tos: {}, toc: { state: 'Int32', succ: 'Boolean', reason: 'p_msg' } },
  gift_signin_total: { id: 2305, tos: { id: 'Int32' }, toc: { total: 'Int32', succ: 'Boolean', reason: 'p_msg' } },
  gift_seven_day: { id: 2306, tos: { id: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', state: 'Int32' } },
  gift_level: { id: 2307, tos: { id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', state: 'Int32', left: 'p_kvi[]' } },
  gift_notice: { id: 2308, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', state: 'Boolean' } },

  // player market
  ex_error: { id: 2402, toc: { reason: 'p_msg' } },
  ex_list: { id: 2403, tos: { type_id: 'Int32', price_asc: 'Int16', col_type: 'Int16', col_asc: 'Int16', page: 'Int32', min_lv: 'Int16', max_lv: 'Int16', min_step: 'Int16', max_step: 'Int16', min_star: 'Int16', max_star: 'Int16', sex: 'Int16', color: 'Int16', pass: 'Int16' }, toc: { count: 'Int32', list: 'p_ex[]' } },
  ex_mine: { id: 2404, tos: {}, toc: { list: 'p_ex[]' } },
  ex_sale: { id: 2405, tos: { type_id: 'Int32', item_id: 'Int32', amount: 'Int32', price: 'Int32', pass: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg', type_id: 'Int32', item_id: 'Int32', amount: 'Int32' } },
  ex_over: { id: 2406, tos: { id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  ex_resale: { id: 2407, tos: { id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg', id: 'long', ctime: 'Int32' } },
  ex_buy: { id: 2408, tos: { id: 'long', pass: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg', type_id: 'Int32', base_id: 'Int32', amount: 'Int32' } },

  // soul mates
  beauty_info: { id: 2502, tos: {}, toc: { list: 'p_beauty[]', date: 'p_beauty_date', skins: 'p_beauty_skin[]' } },
  beauty_compose: { id: 2503, tos: { id: 'Int32' }, toc: { succ: 'Boolean', beauty: 'p_beauty', reason: 'p_msg' } },
  beauty_date: { id: 2504, tos: { id: 'Int32' }, toc: { succ: 'Boolean', beauty: 'p_beauty', awards: 'p_awards[]', drop: 'p_awards[]', date: 'p_beauty_date', reason: 'p_msg' } },
  beauty_wish: { id: 2505, tos: { id: 'Int32', wish_id: 'Int16' }, toc: { succ: 'Boolean', beauty: 'p_beauty', reason: 'p_msg' } },
  beauty_gift: { id: 2506, tos: { id: 'Int32' }, toc: { succ: 'Boolean', beauty: 'p_beauty', reason: 'p_msg' } },
  beauty_skin: { id: 2507, tos: { id: 'Int32', skin_id: 'Int16', bg_id: 'Int16' }, toc: { succ: 'Boolean', beauty: 'p_beauty', reason: 'p_msg' } },
  beauty_story_award: { id: 2508, tos: { id: 'Int32' }, toc: { succ: 'Boolean', id: 'Int32', story: 'p_kvi[]', reason: 'p_msg' } },
  beauty_story_read: { id: 2509, tos: { id: 'Int32' }, toc: { succ: 'Boolean', id: 'Int32', story: 'p_kvi[]', reason: 'p_msg' } },
  beauty_skin_upgrade: { id: 2510, tos: { beauty_id: 'Int32', id: 'Int32' }, toc: { succ: 'Boolean', skin: 'p_beauty_skin', beauty: 'p_beauty', reason: 'p_msg' } },
  beauty_endless_wish: { id: 2511, tos: { id: 'Int32' }, toc: { succ: 'Boolean', beauty: 'p_beauty', reason: 'p_msg' } },

  // activities and gift codes
  party_list: { id: 2602, tos: {}, toc: { list: 'p_party[]' } },
  party_get: { id: 2603, tos: { id: 'Int32', item_id: 'Int32', args: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', awards: 'p_awards[]' } },
  party_update: { id: 2604, toc: { new_party: 'p_party' } },
  party_update_item: { id: 2605, toc: { id: 'Int32', new_item: 'p_party_item' } },
  party_cdkey: { id: 2606, tos: { cdkey: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg', awards: 'p_awards[]', cdkey: 'string' } },

  // client awards
  client_award_info: { id: 2702, tos: {}, toc: { list: 'p_client_award[]' } },
  client_award_get: { id: 2703, tos: { id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', id: 'Int32', list: 'p_client_award[]' } },

  // company and job appointment
  comp_error: { id: 2802, toc: { reason: 'p_msg' } },
  comp_get: { id: 2803, tos: {}, toc: { succ: 'Boolean', data: 'p_comp', reason: 'p_msg' } },
  comp_unit_uplev: { id: 2804, tos: { id: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  comp_appoint: { id: 2805, tos: { unit_id: 'Int16', career_id: 'Int16', card_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg' } },

  // achievements
  goal_list: { id: 2902, tos: {}, toc: { succ: 'Boolean', list: 'p_goal[]', reason: 'p_msg' } },
  goal_commit: { id: 2903, tos: { id: 'Int32' }, toc: { succ: 'Boolean', type: 'Int16', goal: 'p_goal', awards: 'p_awards[]', reason: 'p_msg' } },
  goal_update: { id: 2904, toc: { succ: 'Boolean', goal: 'p_goal', reason: 'p_msg' } },

  // investment plans
  invest_info: { id: 3002, tos: {}, toc: { month: 'p_invest', diamond: 'p_invest' } },
  invest_buy: { id: 3003, tos: { type: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', invest: 'p_invest', diamond: 'Int16' } },
  invest_get: { id: 3004, tos: { type: 'Int16', id: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', invest: 'p_invest' } },

  // profiles of other players
  role_info_role: { id: 3102, tos: { id: 'long' }, toc: { succ: 'Boolean', role: 'p_info', reason: 'p_msg' } },
  role_info_equip: { id: 3103, tos: { id: 'long' }, toc: { succ: 'Boolean', list: 'p_equip[]', data: 'p_equip_pos[]', reason: 'p_msg' } },

  // guild
  guild_list: { id: 3202, tos: { sort_type: 'Int16', page: 'Int16' }, toc: { total: 'Int32', page: 'Int16', guild_list: 'p_guild[]' } },
  guild_role: { id: 3203, toc: { guild_id: 'Int16', guild_name: 'string', job: 'Int16' } },
  guild_info: { id: 3204, tos: {}, toc: { info: 'p_guild_info', role_info: 'p_role_guild_info' } },
  guild_update_ad: { id: 3205, tos: { type: 'Int16', str: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg', type: 'Int16', str: 'string' } },
  guild_create: { id: 3206, tos: { name: 'string', badge: 'Int16', announcement: 'string' }, toc: { succ: 'Boolean', reason: 'p_msg', guild_id: 'Int32' } },
  guild_dismiss: { id: 3207, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guild_exit: { id: 3208, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guild_kickout: { id: 3209, tos: { kick_id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg', type: 'Int16' } },
  guild_impeach: { id: 3210, tos: {} },
  guild_event_update: { id: 3211, toc: { guild_event: 'p_guild_event' } },
  guild_request: { id: 3212, tos: { guild_id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', guild_id: 'Int32' } },
  guild_request_empty: { id: 3213, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guild_request_list: { id: 3214, toc: { type: 'Int16', update_list: 'p_guild_request[]' } },
  guild_request_response: { id: 3215, tos: { request_id: 'long', accept: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg', request_id: 'long' } },
  guild_request_cond: { id: 3216, tos: { limit_lv: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', limit_lv: 'Int32' } },
  guild_mem_list: { id: 3217, toc: { type: 'Int16', mem_list: 'p_role_guild[]' } },
  guild_set_job: { id: 3218, tos: { target_id: 'long', job: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guild_search: { id: 3219, tos: { search: 'string' }, toc: { guild_list: 'p_guild[]' } },
  guild_change_president: { id: 3220, tos: { target_id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg', president: 'long', name: 'string', guild_id: 'Int32', guild_name: 'string' } },
  guild_president_accept: { id: 3221, tos: { president: 'long', guild_id: 'Int32', accept: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guild_sign: { id: 3222, tos: { id: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', sign_time: 'Int32', sign_id: 'Int16', awards: 'p_awards[]' } },
  guild_error: { id: 3223, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guild_store: { id: 3224, tos: {}, toc: { score: 'Int32', cond_state: 'Int16', list: 'p_equip[]', log_list: 'p_store_log[]' } },
  guild_store_update: { id: 3225, toc: { add_list: 'p_equip[]', del_list: 'Int32[]', log_list: 'p_store_log[]' } },
  guild_store_sell: { id: 3226, tos: { equip_list: 'Int32[]' }, toc: { succ: 'Boolean', reason: 'p_msg', new_score: 'Int32' } },
  guild_store_buy: { id: 3227, tos: { equip_list: 'Int32[]' }, toc: { succ: 'Boolean', reason: 'p_msg', new_score: 'Int32' } },
  guild_store_cond: { id: 3228, tos: { cond_state: 'Int16' }, toc: { cond_state: 'Int16' } },
  guild_store_destory: { id: 3229, tos: { equip_list: 'Int32[]' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  guild_item_buy: { id: 3230, tos: { item_id: 'Int32', cnt: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', new_score: 'Int32' } },
  guild_exp_change: { id: 3231, toc: { guild_lv: 'Int16', guild_exp: 'Int32' } },

  // friends
  friend_error: { id: 3302, toc: { reason: 'p_msg' } },
  friend_list: { id: 3303, tos: { index: 'Int16' }, toc: { succ: 'Boolean', index: 'Int16', list: 'p_friend_info[]', reason: 'p_msg' } },
  friend_query: { id: 3304, tos: { keyword: 'string' }, toc: { succ: 'Boolean', index: 'Int16', list: 'p_friend_info[]', reason: 'p_msg' } },
  friend_apply: { id: 3305, tos: { target_id: 'long' }, toc: { succ: 'Boolean', type: 'Int16', reason: 'p_msg' } },
  friend_agree: { id: 3306, tos: { target_id: 'long', agree: 'Int16' }, toc: { succ: 'Boolean', index: 'Int16', list: 'p_friend_info[]', reason: 'p_msg' } },
  friend_delete: { id: 3307, tos: { target_id: 'long' }, toc: { succ: 'Boolean', index: 'Int16', list: 'p_friend_info[]', reason: 'p_msg' } },
  friend_set_black: { id: 3308, tos: { target_id: 'long' }, toc: { succ: 'Boolean', index: 'Int16', list: 'p_friend_info[]', reason: 'p_msg' } },
  friend_del_black: { id: 3309, tos: { target_id: 'long' }, toc: { succ: 'Boolean', index: 'Int16', list: 'p_friend_info[]', reason: 'p_msg' } },
  friend_del_black_all: { id: 3310, tos: {}, toc: { succ: 'Boolean', index: 'Int16', list: 'p_friend_info[]', reason: 'p_msg' } },

  // claw machine
  beauty_doll_info: { id: 3402, tos: {}, toc: { succ: 'Boolean', dolls: 'p_beauty_doll[]', times: 'Int16', buy_times: 'Int16', reason: 'p_msg' } },
  beauty_doll_get: { id: 3403, tos: { beauty_id: 'Int32', times: 'Int16 = 1' }, toc: { succ: 'Boolean', awards: 'p_awards[]', doll: 'p_beauty_doll', times: 'Int16', reason: 'p_msg' } },
  beauty_doll_gift: { id: 3404, tos: { beauty_id: 'Int32', id: 'Int16' }, toc: { succ: 'Boolean', doll: 'p_beauty_doll', reason: 'p_msg' } },
  beauty_doll_buy_time: { id: 3405, tos: {}, toc: { succ: 'Boolean', buy_times: 'Int16', reason: 'p_msg' } },

  // daily quiz
  question_question: { id: 3502, tos: { new_question: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg', res: 'p_question' } },
  question_answer: { id: 3503, tos: { answer: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', res: 'p_question' } },

  // red envelopes
  redpacket_error: { id: 3602, toc: { reason: 'p_msg' } },
  redpacket_get: { id: 3603, tos: { id: 'long' }, toc: { data: 'p_redpacket' } },
  redpacket_list: { id: 3604, tos: {}, toc: { guild_id: 'long', list: 'p_redpacket[]' } },
  redpacket_pick: { id: 3605, tos: { id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg' } },

  // live room
  live_login: { id: 3702, tos: {}, toc: { succ: 'Boolean', live_level: 'Int16', contribute: 'Int32', best_rank: 'Int16', best_type: 'Int16', box_value: 'Int32', box_gifts: 'p_live_gift[]', rank_types: 'Int16[]', used_dress: 'Int16[]', have_dress: 'p_live_have_dress[]', live_datas: 'p_live_type[]', live_data: 'p_live_data', offline: 'p_offline', party_data: 'p_live_party', invite_used: 'Int32', invite_cool: 'Int32', active_used: 'Int32', reason: 'p_msg' } },
  live_enter: { id: 3703, tos: { role_id: 'long' }, toc: { succ: 'Boolean', role_id: 'long', role_name: 'string', role_sex: 'Int32', live_level: 'Int16', is_online: 'Boolean', used_dress: 'Int16[]', live_data: 'p_live_data', fashion_id: 'Int16', party_data: 'p_live_party', reason: 'p_msg' } },
  live_leave: { id: 3704, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  live_upgrade: { id: 3705, tos: {}, toc: { succ: 'Boolean', live_level: 'Int32', contribute: 'Int32', reason: 'p_msg' } },
  live_guest_enter: { id: 3706, toc: { succ: 'Boolean', role_id: 'long', current: 'Boolean', guests: 'p_live_guest[]', reason: 'p_msg' } },
  live_guest_leave: { id: 3707, toc: { succ: 'Boolean', role_id: 'long', guest_id: 'long', reason: 'p_msg' } },
  live_guest_list: { id: 3708, tos: {} },
  live_chat: { id: 3709, tos: { body: 'string' }, toc: { succ: 'Boolean', role_id: 'long', current: 'Boolean', data: 'p_live_chat[]', reason: 'p_msg' } },
  live_give_check: { id: 3710, tos: { role_id: 'long' }, toc: { succ: 'Boolean', full: 'Boolean', reason: 'p_msg' } },
  live_give_gift: { id: 3711, tos: { role_id: 'long', gift_id: 'Int16', gift_num: 'Int16', gift_from: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  live_recv_gift: { id: 3712, toc: { succ: 'Boolean', gift_id: 'Int16', gift_num: 'Int16', storage: 'Int32', reason: 'p_msg' } },
  live_pick_gift: { id: 3713, tos: {}, toc: { succ: 'Boolean', reset_box: 'Boolean', contribute: 'Int32', reason: 'p_msg' } },
  live_show_rank: { id: 3714, tos: { gift_type: 'Int16' }, toc: { succ: 'Boolean', rank_val: 'Int32', recv_num: 'Int32', rank_over: 'Int32', rank_datas: 'p_live_rank_data[]', reason: 'p_msg' } },
  live_best_rank: { id: 3715, toc: { succ: 'Boolean', rank_val: 'Int16', gift_type: 'Int16', reason: 'p_msg' } },
  live_last_rank: { id: 3716, tos: {}, toc: { succ: 'Boolean', datas: 'p_live_last_rank[]', reason: 'p_msg' } },
  live_give_rank: { id: 3717, tos: { role_id: 'long' }, toc: { succ: 'Boolean', datas: 'p_live_guest[]', reason: 'p_msg' } },
  live_show_give: { id: 3718, tos: { recv_id: 'long', give_id: 'long' }, toc: { succ: 'Boolean', list: 'p_kvi[]', reason: 'p_msg' } },
  live_offline_award: { id: 3719, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  live_party_list: { id: 3720, tos: { type: 'Int16' }, toc: { succ: 'Boolean', list: 'p_kvs[]', reason: 'p_msg' } },
  live_party_start: { id: 3721, tos: { type: 'Int16' }, toc: { succ: 'Boolean', type: 'Int32', used: 'Int32', cool: 'Int32', reason: 'p_msg' } },
  live_party_data: { id: 3722, toc: { succ: 'Boolean', role_id: 'long', data: 'p_live_party', reason: 'p_msg' } },
  live_party_award: { id: 3723, toc: { succ: 'Boolean', awards: 'p_awards[]', reason: 'p_msg' } },
  live_party_share: { id: 3724, tos: { succ: 'Boolean', index: 'Int16', reason: 'p_msg' }, toc: { succ: 'Boolean', reason: 'p_msg' } },

  // live-room dress-up
  live_dress_active: { id: 3802, tos: { dress_id: 'Int32' }, toc: { succ: 'Boolean', dress_type: 'Int16', dress_data: 'p_live_dress', reason: 'p_msg' } },
  live_dress_used: { id: 3803, tos: { dress_id: 'Int16' }, toc: { succ: 'Boolean', role_id: 'long', dress_id: 'Int16', dress_type: 'Int16', reason: 'p_msg' } },
  live_dress_rise: { id: 3804, tos: { dress_id: 'Int16' }, toc: { succ: 'Boolean', dress_type: 'Int16', dress_data: 'p_live_dress', reason: 'p_msg' } },

  // live-room shows
  live_type_times: { id: 3902, tos: { type_id: 'Int16' }, toc: { succ: 'Boolean', type: 'Boolean = true', data: 'p_live_type', reason: 'p_msg' } },
  live_type_enter: { id: 3903, tos: { type_id: 'Int16' }, toc: { succ: 'Boolean', role_id: 'long', data: 'p_live_data', reason: 'p_msg' } },
  live_type_close: { id: 3904, toc: { succ: 'Boolean', role_id: 'long', reason: 'p_msg' } },
  live_type_chat: { id: 3905, tos: { chat_seq: 'Int32' } },
  live_type_score: { id: 3906, toc: { succ: 'Boolean', role_id: 'long', state: 'Int32', score: 'Int32', awards: 'p_awards[]', reason: 'p_msg' } },
  live_type_result: { id: 3907, toc: { succ: 'Boolean', role_id: 'long', type_id: 'Int16', score: 'Int32', grade: 'Int16', awards: 'p_awards[]', reason: 'p_msg' } },
  live_type_sync_times: { id: 3908, tos: {}, toc: { succ: 'Boolean', datas: 'p_live_type[]', reason: 'p_msg' } },
  live_type_check: { id: 3909, toc: { succ: 'Boolean', type_id: 'Int16', leader: 'long', checks: 'p_check[]', reason: 'p_msg' } },
  live_type_sure: { id: 3910, tos: { type_id: 'Int16', leader: 'long', choice: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg' } },

  // live-room skills
  live_skill_info: { id: 4002, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', skill_id: 'Int32[]', skill_cd: 'p_live_skill_cd[]', skill_times: 'p_live_skill_times[]', skill_effect: 'p_live_skill_effect[]' } },
  live_skill_use: { id: 4003, tos: { type: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', skill_cd: 'p_live_skill_cd', skill_times: 'p_live_skill_times', skill_effect: 'p_live_skill_effect' } },
  live_skill_use_notify: { id: 4004, toc: { role_id: 'long', sex: 'Int16', type: 'Int16', skill_effect: 'p_live_skill_effect' } },

  // title promotion
  prestige_start: { id: 4102, tos: {}, toc: { succ: 'Boolean', role_id: 'long', role_score: 'Int32', npc_id: 'Int32', npc_score: 'Int32', reason: 'p_msg' } },
  prestige_exit: { id: 4103, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  prestige_score: { id: 4104, toc: { succ: 'Boolean', id: 'long', value: 'Int32', reason: 'p_msg' } },
  prestige_skill: { id: 4105, toc: { succ: 'Boolean', id: 'long', skill: 'Int32', value: 'Int32', reason: 'p_msg' } },
  prestige_buff: { id: 4106, toc: { succ: 'Boolean', id: 'long', buff: 'Int32', reason: 'p_msg' } },
  prestige_result: { id: 4107, toc: { succ: 'Boolean', level: 'Int32', reason: 'p_msg' } },

  // matches
  match_query: { id: 4202, tos: { type: 'Int16' }, toc: { succ: 'Boolean', usable: 'Int16', bought: 'Int16', joins: 'p_kvi[]', focus: 'Int16[]', award: 'Int16[]', match: 'Int16', score: 'Int32', roles: 'long[]', start: 'Int32', reason: 'p_msg' } },
  match_times: { id: 4203, tos: { type: 'Int16', way: 'Int16' }, toc: { succ: 'Boolean', usable: 'Int16', bought: 'Int16', reason: 'p_msg' } },
  match_focus: { id: 4204, tos: { match_id: 'Int16', operate: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  match_enter: { id: 4205, tos: { match_id: 'Int16' }, toc: { succ: 'Boolean', match_id: 'Int16', roles: 'long[]', reason: 'p_msg' } },
  match_exit: { id: 4206, tos: {}, toc: { succ: 'Boolean', name: 'string', tips: 'Int16', reason: 'p_msg' } },
  match_score: { id: 4207, toc: { succ: 'Boolean', role_id: 'long', score: 'Int32', reason: 'p_msg' } },
  match_result: { id: 4208, toc: { succ: 'Boolean', finish: 'Int16', match_id: 'Int16', rank: 'Int16', score: 'Int32', awards: 'p_awards[]', reason: 'p_msg' } },
  match_rank: { id: 4209, tos: { match_id: 'Int16' }, toc: { succ: 'Boolean', self: 'Int32', data: 'p_match_rank[]', reason: 'p_msg' } },
  match_award: { id: 4210, tos: { match_id: 'Int16' }, toc: { succ: 'Boolean', match_id: 'Int16', awards: 'p_awards[]', reason: 'p_msg' } },
  match_check: { id: 4211, toc: { succ: 'Boolean', match_id: 'Int16', leader: 'long', checks: 'p_check[]', reason: 'p_msg' } },
  match_sure: { id: 4212, tos: { match_id: 'Int16', leader: 'long', choice: 'Boolean' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  match_finish: { id: 4213, toc: { succ: 'Boolean', match_id: 'Int16', rank: 'Int16', reason: 'p_msg' } },

  // two-player team
  team_query: { id: 4302, tos: {}, toc: { succ: 'Boolean', leader: 'long', member: 'p_team_role[]', reason: 'p_msg' } },
  team_leave: { id: 4303, tos: {}, toc: { succ: 'Boolean', role_id: 'long', name: 'string', reason: 'p_msg' } },
  team_kick: { id: 4304, tos: { role_id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg' } },
  team_invite: { id: 4305, tos: { role_id: 'long' }, toc: { succ: 'Boolean', name: 'string', role_id: 'long', reason: 'p_msg' } },
  team_join: { id: 4306, tos: { role_id: 'long' }, toc: { succ: 'Boolean', name: 'string', reason: 'p_msg' } },

  // talent contest
  club_query: { id: 4402, tos: {}, toc: { succ: 'Boolean', data: 'p_club[]', reason: 'p_msg' } },
  club_start: { id: 4403, tos: { club_id: 'Int16' }, toc: { succ: 'Boolean', role_id: 'long', role_score: 'Int32', npc_id: 'Int32', npc_score: 'Int32', reason: 'p_msg' } },
  club_exit: { id: 4404, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg' } },
  club_score: { id: 4405, toc: { succ: 'Boolean', id: 'long', value: 'Int32', reason: 'p_msg' } },
  club_skill: { id: 4406, toc: { succ: 'Boolean', id: 'long', skill: 'Int32', value: 'Int32', reason: 'p_msg' } },
  club_buff: { id: 4407, toc: { succ: 'Boolean', id: 'long', buff: 'Int32', reason: 'p_msg' } },
  club_result: { id: 4408, toc: { succ: 'Boolean', data: 'p_club', awards: 'p_awards[]', reason: 'p_msg' } },

  // buff effects
  buff_effect: { id: 4502, tos: {}, toc: { succ: 'Boolean', role_id: 'long', data: 'p_kvi[]', reason: 'p_msg' } },

  // guild kick challenge
  guild_challenge_query: { id: 4602, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', info: 'p_role_challenge_info' } },
  guild_challenge_refresh: { id: 4603, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', info: 'p_role_challenge_info' } },
  guild_challenge_challenge: { id: 4604, tos: { role_id: 'long' }, toc: { succ: 'Boolean', reason: 'p_msg', target_id: 'long', result: 'Int16', award: 'p_awards[]' } },
  guild_challenge_get_award: { id: 4605, tos: { progress: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', progress: 'Int32', award: 'p_awards[]' } },
  guild_challenge_notify: { id: 4606, toc: { update_type: 'Int16', challenge_progress: 'Int32', update_list: 'p_challenge_times[]' } },

  // recommendation slots
  occupy_login: { id: 4702, tos: {}, toc: { succ: 'Boolean', energy: 'Int32', reason: 'p_msg' } },
  occupy_list: { id: 4703, tos: { data: 'Int16[]' }, toc: { succ: 'Boolean', data: 'p_occupy_show[]', reason: 'p_msg' } },
  occupy_info: { id: 4704, tos: { area_id: 'Int32' }, toc: { succ: 'Boolean', data: 'p_occupy_info', reason: 'p_msg' } },
  occupy_award: { id: 4705, tos: {}, toc: { succ: 'Boolean', data: 'p_occupy_award[]', reason: 'p_msg' } },
  occupy_pick: { id: 4706, tos: { type: 'Int16', index: 'Int16' }, toc: { succ: 'Boolean', type: 'Int16', index: 'Int16', data: 'p_awards[]', reason: 'p_msg' } },
  occupy_energy: { id: 4707, tos: {}, toc: { succ: 'Boolean', energy: 'Int32', reason: 'p_msg' } },
  occupy_start: { id: 4708, tos: { area_id: 'Int32' }, toc: { succ: 'Boolean', energy: 'Int32', reason: 'p_msg' } },
  occupy_result: { id: 4709, toc: { succ: 'Boolean', area_id: 'Int32', type: 'Boolean', award: 'p_awards[]', reason: 'p_msg' } },

  // popularity battle
  battle_enter: { id: 4802, toc: { succ: 'Boolean', type: 'Int32', param: 'Int32', object: 'p_battle[]', reason: 'p_msg' } },
  battle_score: { id: 4803, toc: { succ: 'Boolean', id: 'long', value: 'Int32', reason: 'p_msg' } },
  battle_skill: { id: 4804, toc: { succ: 'Boolean', id: 'long', skill: 'Int32', value: 'Int32', reason: 'p_msg' } },
  battle_buff: { id: 4805, toc: { succ: 'Boolean', id: 'long', buff: 'Int32', reason: 'p_msg' } },
  battle_exit: { id: 4806, toc: { succ: 'Boolean', reason: 'p_msg' } },
  battle_quit: { id: 4807, tos: { succ: 'Boolean', type: 'Int32', reason: 'p_msg' } },

  // seven-day targets
  seven_target_query: { id: 4902, tos: {}, toc: { succ: 'Boolean', reason: 'p_msg', score: 'Int32', got_award: 'Int32[]', target_list: 'p_seven_target[]' } },
  seven_target_commit: { id: 4903, tos: { id: 'Int32' }, toc: { succ: 'Boolean', reason: 'p_msg', target: 'p_seven_target', awards: 'p_awards[]' } },
  seven_target_update: { id: 4904, toc: { target: 'p_seven_target' } },
  seven_target_get_award: { id: 4905, tos: { id: 'Int16' }, toc: { succ: 'Boolean', reason: 'p_msg', id: 'Int16', awards: 'p_awards[]' } },
  seven_target_score: { id: 4906, toc: { score: 'Int32' } },
} satisfies Record<string, Message<keyof typeof records>>;
