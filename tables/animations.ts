import type { Animation as Row, Rows } from '../src/Modules/Config/Tables';

/** Pictures of an effect, numbered from 1. */
const effect = (id: number, atlas: string, flag: string, frames: number, interval = 100): Row => ({
  id,
  atlas,
  flag,
  start: 1,
  end: frames,
  interval,
});

/** Effects that the game asks for by number. */
const byId = [
  effect(91, 'LevelUp', 'burst', 10, 60),
  effect(92, 'LevelUp', 'sparkle', 10, 60),
  effect(93, 'LevelUp', 'glow_back', 12),
  effect(94, 'LevelUp', 'glow_front', 12),
  effect(102, 'LevelUp', 'power_up', 16),
  effect(190, 'Title', 'glow', 12),
  effect(191, 'Title', 'burst', 10, 60),

  effect(140, 'Glow', 'claim', 10),
  effect(193, 'Glow', 'orange', 10),
  effect(194, 'Glow', 'red', 10),
  effect(195, 'Glow', 'rainbow', 10),
  effect(196, 'Glow', 'button', 10),
  effect(198, 'Glow', 'sign_in', 10, 60),

  effect(207, 'Hud', 'mystery', 10),
  effect(214, 'Hud', 'money', 8, 60),

  effect(199, 'Equipment', 'spray', 5),
  effect(200, 'Equipment', 'shine', 15),
  effect(212, 'Equipment', 'compose', 12, 60),
  effect(206, 'Lottery', 'wheel', 12, 60),

  effect(208, 'Ship', 'wake_gold', 10),
  effect(209, 'Ship', 'sparkle_gold', 10),
  effect(210, 'Ship', 'wake_silver', 10),
  effect(211, 'Ship', 'sparkle_silver', 10),

  effect(256, 'Cruise', 'dice', 12, 40),
  effect(257, 'Cruise', 'burst', 10, 60),
  effect(258, 'Cruise', 'goal', 10),
  effect(259, 'Cruise', 'light', 10, 70),

  effect(270, 'Collection', 'water', 10),
  effect(271, 'Collection', 'gather', 7),
  effect(272, 'Collection', 'star', 10),
  effect(273, 'Collection', 'full', 10),

  effect(100, 'Factory', 'billboard', 8),
  effect(106, 'Factory', 'fan', 12),
  effect(113, 'Factory', 'forklift_1', 6),
  effect(114, 'Factory', 'forklift_2', 6),
  effect(115, 'Factory', 'porter_1', 8),
  effect(116, 'Factory', 'porter_2', 8),
  effect(117, 'Factory', 'porter_3', 8),
  effect(118, 'Factory', 'porter_4', 8),
  effect(122, 'Factory', 'worker', 8),
  effect(123, 'Factory', 'red_light', 6),
  effect(124, 'Factory', 'blue_light', 6),
  effect(138, 'Factory', 'forklift_3', 6),
  effect(139, 'Factory', 'forklift_4', 6),
  effect(147, 'Factory', 'blue_light_2', 6),

  effect(151, 'Order/Screen', 'gift', 10),
  effect(152, 'Order/Screen', 'level_box', 10),
  effect(153, 'Order/Screen', 'level_box_open', 10),
  effect(186, 'Order/Screen', 'bar', 8),
  effect(192, 'Order/Screen', 'time_left', 8),
  effect(188, 'Order/Screen', 'level_up', 12, 45),
  effect(213, 'Order/Screen', 'inspire', 8, 60),

  effect(175, 'Boss/Fight', 'dead', 8),
  effect(180, 'Boss/Scene', 'trail', 4, 60),
  effect(182, 'Boss/Scene', 'admired', 8),
  effect(183, 'Boss/Scene', 'snubbed', 8),
  effect(185, 'Boss/Owner', 'owner', 5),
  effect(197, 'Boss/Fall', 'fall', 12),
  effect(215, 'Boss/Sea', 'light', 10, 130),
  effect(217, 'Boss/Sea', 'dolphin', 12, 55),
  effect(218, 'Boss/Sea', 'wave', 10, 200),
  effect(219, 'Boss/Sea', 'bird', 8),
  effect(220, 'Boss/Wake', 'away', 5, 70),
  effect(221, 'Boss/Wake', 'towards', 5, 70),
  effect(248, 'Boss/Drop', 'plain', 8),
  effect(249, 'Boss/Drop', 'blue', 8),
  effect(250, 'Boss/Drop', 'orange', 8),
  effect(251, 'Boss/Drop', 'red', 8),

  effect(241, 'Duel/Signs', 'health_down', 12, 90),
  effect(242, 'Duel/Revive', 'revive', 13, 130),
  effect(243, 'Duel/Signs', 'attack_up', 10, 130),
  effect(244, 'Duel/Signs', 'attack_down', 10, 130),
  effect(245, 'Duel/Signs', 'health_up', 12, 130),
];

/** Effects that the game asks for by atlas and flag. */
const byFlag: [atlas: string, flag: string, frames: number, interval?: number][] = [
  ['Negotiation', 'baodian_hong', 5],
  ['Negotiation', 'baodian_huang', 5],
  ['Negotiation', 'guquan_qian', 14],
  ['Negotiation', 'yusuan_qian', 14],
  ['SoulMate', 'hd_qian', 10],
  ['SoulMate', 'hd_qian2', 11],
  ['Mammon', 'csxt_guang', 10],
  ['Mammon', 'csxt_bao', 10, 60],
  ['Mammon', 'csxt_xian', 8],
  ['LevelUp', 'gssj_jssj', 12],
  ['openNew', 'jsxgl_qian', 12],
  ['effect_box1', 'imgbox1', 8],
  ['effect_box2', 'imgbox2', 8],
  ['effect_box3', 'imgbox3', 8],
  ['Order/InFactory', 'slsc_chuxian', 8],
  ['Order/InFactory', 'slsc_jinbifeixin', 10],
  ['Order/InFactory', 'slsc_wancheng', 8],
  ['Order/InFactory', 'slsc_jiaosechuxian', 6],
  ['Order/InFactory', 'dh_dianji', 5, 50],
  ['Order/InFactory', 'dh_bao', 6],
  ['Order/InFactory', 'ddjs_baohou', 10],
  ['Order/CardAtkFx', 'slsc_feixinbaodianc', 6],
  ['Order/CardAtkFx', 'slsc_feixinbaodiand', 3],
  ['Order/OrderCome', 'ddlx_qian', 10],
  ['Boss/Skill/Boss', 'boss_guiji', 8],
];

export const Animation: Rows<'Animation'> = [
  ...byId,
  ...byFlag.map(([atlas, flag, frames, interval], index) => effect(301 + index, atlas, flag, frames, interval)),
];
