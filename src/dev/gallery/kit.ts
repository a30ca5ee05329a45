/** Pages of the gallery: the pieces that screens are made of, people, and effects. */
import {
  Avatar,
  Badge,
  Bar,
  Bubble,
  Card,
  Check,
  Empty,
  GainButton,
  IconButton,
  Input,
  ItemCell,
  ListRow,
  MainButton,
  Money,
  Note,
  OtherButton,
  Paper,
  PillTabs,
  Popup,
  Price,
  QuietButton,
  RedDot,
  Section,
  SmallButton,
  Stars,
  Stepper,
  Switch,
  TabStrip,
  Text,
  Title,
  Window,
} from '../../../layouts/kit';
import type { LayoutNode } from '../../../layouts/kit/jsx-runtime';
import { type Box, createNode, FrameAnimation, files, Picture, register, SkeletonPlayer } from '../../engine';

const goods = (id: number) => `res/Image/goods/icon_${id}.png`;

/**
 * Only describes the window as a tree of plain nodes; nothing is on screen until the kit page
 * passes the result to createNode. The item row shows how positions are derived: the third icon
 * has i = 2, so x is 42 + 2 * 113 = 268, quality 3 and count 27.
 */
const bag = (): LayoutNode =>
  Window({
    title: '背 包',
    y: 0,
    height: 700,
    close: 'btnClose',
    children: [
      TabStrip({ labels: '道具,礼物,装备,碎片', selectedIndex: 0, x: 20 }),
      Paper({ x: 20, y: 58, width: 600, height: 250 }),
      [1002013, 3002, 3, 1001001, 1051002].map((id, i) =>
        ItemCell({ x: 42 + i * 113, y: 78, quality: i + 1, icon: goods(id), count: (i + 1) * 9 }),
      ),
      Stars({ x: 42, y: 204 }),
      Price({ x: 260, y: 204, money: 'diamond', amount: '1,280' }),
      Badge({ x: 420, y: 204, text: 12 }),
      Badge({ x: 490, y: 204, text: '推荐', kind: 'tag', width: 76 }),
      ListRow({
        x: 20,
        y: 324,
        height: 110,
        children: [
          Avatar({ x: 18, y: 11, picture: 'res/Image/card/icon_2005.png' }),
          Text({ x: 124, y: 18, text: '林夏', bold: true }),
          Note({ x: 124, y: 56, text: '今天也要加油呀' }),
          SmallButton({ x: 450, y: 26, label: '赠送', tone: 'gold' }),
          RedDot({ x: 566, y: 16, visible: true }),
        ],
      }),
      Bar({ x: 20, y: 452, width: 400, text: '6 / 10', tone: 'gold' }),
      Switch({ x: 440, y: 444 }),
      Switch({ x: 540, y: 444, selected: true }),
      QuietButton({ x: 20, y: 500, width: 190, label: '稍后' }),
      OtherButton({ x: 225, y: 500, width: 190, label: '出售' }),
      MainButton({ x: 430, y: 500, width: 190, label: '使用', dot: 'dotUse' }),
    ],
  });

/**
 * Stands at y 770 because bag fills the same page from 0 to 700, which leaves a gap of 70 between
 * the two.
 */
const buy = (): LayoutNode =>
  Popup({
    title: '购买',
    y: 770,
    height: 380,
    close: 'btnNo',
    children: [
      Section({ text: '数量', width: 530 }),
      Stepper({ x: 10, y: 44, width: 420, minus: 'less', plus: 'more', input: 'number', max: 'most' }),
      Check({ x: 10, y: 122, label: '不再提示', selected: true }),
      Input({ x: 220, y: 118, width: 300, prompt: '写点什么' }),
      Money({ x: 10, y: 196, money: 'gold', amount: '128.6万', add: 'plus' }),
      GainButton({ x: 300, y: 190, label: '购买' }),
    ],
  });

/**
 * Kept apart from bag and buy, which together reach down to y 1150. The page kit2 shows this card
 * alone.
 */
const more = (): LayoutNode =>
  Card({
    width: 700,
    height: 560,
    x: 10,
    children: [
      Title({ x: 140, y: 14, text: '小标题' }),
      PillTabs({ x: 50, y: 76, labels: '全部,已拥有,未拥有', selectedIndex: 1 }),
      IconButton({ x: 40, y: 160, icon: goods(1080115), label: '福利', dot: 'dotA' }),
      Bubble({ x: 160, y: 160, text: '主播今天好可爱！' }),
      Bubble({ x: 440, y: 150, side: 'bubble_right', text: '谢谢大家～' }),
      Empty({ x: 170, y: 280, visible: true }),
    ],
  });

/**
 * Adds a skeleton player and returns it at once, while its file may still be loading. The clip
 * starts from the load callback, so callers can place or keep the player but must not expect it to
 * be playing yet. Scale applies to both axes, and clips loop unless told otherwise.
 */
const figure = (page: Box, url: string, x: number, y: number, clip: string, scale = 1, loop = true) => {
  const player = page.addChild(new SkeletonPlayer());
  player.x = x;
  player.y = y;
  player.scaleX = player.scaleY = scale;
  player.load(`res/DragonBones/${url}.sk`, () => player.play(clip, loop));
  return player;
};

export const kitPages: Record<string, (page: Box) => void> = {
  kit(page) {
    // Binds this name to Picture before any node of the page is created, so the binding is in
    // place when createNode runs.
    register('ui.Common.ProgressProp', () => Picture);
    files.load('res/atlas/Common.atlas', {
      done: () => {
        // The trees are built and turned into nodes only now, when the atlas that was asked for
        // has arrived.
        for (const part of [bag(), buy()]) page.addChild(createNode(part));
      },
    });
  },
  kit2(page) {
    files.load('res/atlas/Common.atlas', { done: () => page.addChild(createNode(more())) });
  },
  people(page) {
    const clips = ['idle', 'walk', 'talk', 'jieshao', 'cheer', 'work', 'attack', 'hurt', 'lose5', 'lose6'];
    // Five figures stand in a row. The clip at index 7 gets column 2 and row 1, so x is 80 + 2 *
    // 140 = 360 and y is 280 + 290 = 570.
    clips.forEach((clip, i) => {
      const x = 80 + (i % 5) * 140;
      // Runs parallel to clips: a clip added above needs a number here too, or the path ends in
      // "undefined". Even places take the girl and odd ones the man, so index 0 loads girlSK_1001
      // and index 1 loads manSK_1002.
      const fashion = [1001, 1002, 1003, 1004, 1, 2, 3, 4, 5, 12][i];
      figure(page, `fashion/${i % 2 ? 'man' : 'girl'}SK_${fashion}`, x, 280 + Math.floor(i / 5) * 290, clip);
    });
    // The file numbers are odd: 1, 2 and 3 give skeletons 1, 3 and 5, at x 180, 360 and 540.
    for (const i of [1, 2, 3]) figure(page, `beauty/defaultSkeleton_${i * 2 - 1}`, i * 180, 1140, 'idle', 0.6);
  },
  effects(page) {
    page.graphics.rect(0, 0, 720, 1160, '#3b2370');
    const names = [
      'live_gift/effects_3007',
      'Effect/liwuxiang_1',
      'Pve/guankarukou',
      'Title/countdown',
      'MainUI/effects_43',
    ];
    for (const [i, name] of names.entries()) {
      // Three to a row: the last name, at index 4, comes to x 140 + 210 = 350 and y 240 + 300 =
      // 540.
      figure(page, name, 140 + (i % 3) * 210, 240 + Math.floor(i / 3) * 300, 'play', 0.6);
    }
    // Plays once instead of looping. The player is kept because the pictures below go into its
    // slots.
    const reveal = figure(page, 'Huode/renwuhuode', 360, 850, 'play', 0.5, false);
    const pictures: [string, string][] = [
      ['hero', 'bigImg'],
      ['namePic', 'name_icon'],
      ['desc', 'desc_icon'],
    ];
    for (const [slot, field] of pictures) {
      const picture = new Picture(`res/Image/Card/${field}_2008.png`);
      // The texture is read when the picture reports that it has loaded, not when the listener is
      // added. These pictures are never children of the page; they serve only to fetch the
      // textures for the slots. Slot and picture are constants of each turn of the loop, so every
      // listener keeps its own pair.
      picture.on('loaded', page, () => reveal.setSlotPicture(slot, picture.texture));
    }
    for (const [i, flag] of ['LevelUp/burst', 'Title/glow', 'Glow/red'].entries()) {
      // The first half names the atlas file and the second the animation: "LevelUp/burst" loads
      // LevelUp.atlas and plays "burst".
      const [atlas, name] = flag.split('/');
      files.load(`res/atlas/Animation/${atlas}.atlas`, {
        done: () => {
          // File numbers start at 1 and are padded to five digits, so k = 0 gives burst_00001.png
          // and k = 9 gives burst_00010.png.
          const frames = Array.from(
            { length: 10 },
            (_, k) => `Animation/${flag}_${String(k + 1).padStart(5, '0')}.png`,
          );
          // The frames are made under the same name that play is given below, so this has to come
          // first. The three names differ, which keeps the animations apart.
          FrameAnimation.makeFrames(name, frames);
          const effect = page.addChild(new FrameAnimation());
          effect.x = 20 + i * 270;
          effect.y = 900;
          effect.play(0, true, name);
        },
      });
    }
  },
};
