/** Every control in all its states, to look at and to try while developing: "/?gallery", "/?gallery=lists". */
import {
  addFontFace,
  Box,
  Button,
  CheckBox,
  files,
  Label,
  List,
  Pages,
  Panel,
  Picture,
  ProgressBar,
  RichText,
  type Sprite,
  setDefaultFont,
  stage,
  start,
  Tab,
  TextInput,
} from '../engine';
import { kitPages } from './kit';

/** Sample pictures, until a page of the kit shows the real ones. */
function paint(width: number, height: number, draw: (pen: CanvasRenderingContext2D) => void) {
  // The canvas never joins the document; only its PNG data URL leaves this function, so a drawn
  // picture can stand wherever a skin address is expected.
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = height;
  draw(canvas.getContext('2d')!);
  return canvas.toDataURL();
}

/**
 * Draws a capsule with a vertical gradient. The corner radius asked for is half the full height,
 * but the path is 4 shorter, so the canvas scales it down: a height of 64 asks for 32 and gets 30.
 * The round ends therefore stop at 2 + 30 = 32 from each side, inside the 40 that the buttons'
 * `sizeGrid` reserves. With a height of 28 they stop at 2 + 12 = 14, exactly the margin the
 * progress bars use. Change the sizes here and those grids must follow.
 */
const pill = (top: string, bottom: string, rim = '#ffffff', width = 120, height = 64) =>
  paint(width, height, pen => {
    const fill = pen.createLinearGradient(0, 0, 0, height);
    fill.addColorStop(0, top);
    fill.addColorStop(1, bottom);
    pen.fillStyle = fill;
    pen.strokeStyle = rim;
    pen.lineWidth = 3;
    pen.beginPath();
    // Half of the 3-pixel rim falls outside the path, so the inset of 2 keeps it from being cut
    // off at the canvas edge.
    pen.roundRect(2, 2, width - 4, height - 4, height / 2);
    pen.fill();
    pen.stroke();
  });

/**
 * Painted once, when the module loads, and shared by the pages as plain strings. This needs a DOM
 * at import time.
 */
const skins = {
  rose: pill('#ff9cc8', '#ff4f97'),
  gold: pill('#ffdf7a', '#ffab1f'),
  track: pill('#cdbcf0', '#cdbcf0', '#b49be8', 80, 28),
  fill: pill('#ff9cc8', '#ff4f97', '#ff4f97', 80, 28),
  box: paint(48, 48, pen => {
    pen.fillStyle = '#fff';
    pen.strokeStyle = '#a585ff';
    pen.lineWidth = 4;
    pen.beginPath();
    pen.roundRect(3, 3, 42, 42, 10);
    pen.fill();
    pen.stroke();
  }),
  ticked: paint(48, 48, pen => {
    pen.fillStyle = '#ff5fa2';
    pen.strokeStyle = '#fff';
    pen.lineWidth = 6;
    pen.beginPath();
    pen.roundRect(3, 3, 42, 42, 10);
    pen.fill();
    // A new path, so that the stroke below draws just the tick; without it the white line would
    // also run round the square.
    pen.beginPath();
    pen.moveTo(13, 25);
    pen.lineTo(21, 33);
    pen.lineTo(36, 15);
    pen.stroke();
  }),
  card: paint(60, 60, pen => {
    pen.fillStyle = '#fffaff';
    pen.strokeStyle = '#dcc8f7';
    pen.lineWidth = 3;
    pen.beginPath();
    // The corners end at 2 + 18 = 20, which is why cards are used with a `sizeGrid` of 20 on each
    // side: just the straight 20 pixels in the middle of the 60 get stretched.
    pen.roundRect(2, 2, 56, 56, 18);
    pen.fill();
    pen.stroke();
  }),
};

/**
 * Sets a node up before it enters the tree and returns it with its own type, so callers can go on
 * wiring it. The position is written after `values`, so an `x` or `y` among them would lose to the
 * arguments.
 */
function put<T extends Sprite>(page: Box, node: T, x: number, y: number, values: Partial<T> = {}): T {
  Object.assign(node, values);
  node.x = x;
  node.y = y;
  return page.addChild(node);
}

function caption(page: Box, y: number, text: string) {
  put(page, new Label(text), 30, y, { fontSize: 20, color: '#8a6fb0' });
}

/**
 * Each key is both the caption of a button and the name accepted in the address; each function
 * fills the empty box it is given. An entry written here replaces one of the same name from
 * `kitPages` but keeps that one's place in the order.
 */
const pages: Record<string, (page: Box) => void> = {
  ...kitPages,
  texts(page) {
    caption(page, 0, '大小、颜色、描边');
    // A running cursor down the page. The five sizes add up to 156 and the gaps to 80, so it
    // leaves the loop at 266, and the cards start at 310.
    let y = 30;
    for (const [size, color, stroke, strokeColor] of [
      [20, '#4a2c6d', 0, ''],
      [24, '#ff5fa2', 0, ''],
      [28, '#ffffff', 4, '#d42f78'],
      [36, '#ffffff', 6, '#4c22b8'],
      [48, '#ffd76a', 8, '#7a3b00'],
    ] as const) {
      const style = { fontSize: size, color, stroke, strokeColor };
      put(page, new Label(`星光直播 Star 1,234 万 ${size}`), 30, y, style);
      y += size + 16;
    }
    caption(page, y + 10, '换行、对齐、行距');
    const long = '今晚八点，主播小雨将在“星光舞台”为大家带来全新的歌舞表演！礼物满 10000 金币即可获得限量头像框。';
    // The index pairs each horizontal alignment with a vertical one and with a line spacing of 0,
    // 4 or 8, so three cards cover three settings at once.
    for (const [i, align] of ['left', 'center', 'right'].entries()) {
      put(page, new Picture(skins.card), 30 + i * 222, y + 44, { sizeGrid: '20,20,20,20', width: 212, height: 260 });
      const values = { width: 212, height: 260, wordWrap: true, align, valign: ['top', 'middle', 'bottom'][i] };
      put(page, new Label(long), 30 + i * 222, y + 44, {
        ...values,
        fontSize: 20,
        leading: i * 4,
        padding: '12,12,12,12',
      });
    }
    // Steps over the cards, which end at 44 + 260 = 304 below the old value.
    y += 330;
    caption(page, y, '特殊字符：👨‍👩‍👧 👍🏽 🇨🇳 ★ ① é');
    put(page, new Label('👨‍👩‍👧家人 👍🏽赞 🇨🇳 ★★☆ ①②③ é'), 30, y + 34, { fontSize: 28, color: '#4a2c6d' });
    caption(page, y + 90, '富文本');
    // The picture's source is a data URL; base64 contains no quotes, so it can't close the
    // attribute early.
    const rich = `<font color='#4a2c6d'>恭喜玩家<span color='#ff5fa2'>小星星</span>获得<font style='fontSize:34' color='#ff9f3d'>钻石×100</font>和<img src='${skins.gold}' width='40' height='22'/>金币！<br/>点击<a href='game://room' color='#3f8cff'>进入直播间</a>一起庆祝&nbsp;&lt;3</font>`;
    const text = put(page, new RichText(), 30, y + 124, { fontSize: 24, width: 660, wordWrap: true, leading: 8 });
    text.innerHTML = rich;
    const answer = put(page, new Label('（点链接试试）'), 30, y + 250, { fontSize: 20, color: '#8a6fb0' });
    text.on('link', answer, (address: string) => {
      answer.text = `链接：${address}`;
    });
  },

  buttons(page) {
    caption(page, 0, '按钮：普通、禁用、已选、九宫格拉伸');
    const log = put(page, new Label('点一点'), 30, 420, { color: '#4a2c6d' });
    const style = { sizeGrid: '0,40,0,40', labelSize: 28, labelStroke: 5, labelStrokeColor: '#d42f78' };
    // Later spreads win: the shared style first, then a width of 200, then the caller's values,
    // which is how the wide button gets its 640.
    const make = (label: string, x: number, y: number, values: Partial<Button> = {}) => {
      const button = put(page, new Button(skins.rose, label), x, y, { ...style, width: 200, ...values });
      button.on('click', log, () => {
        log.text = `点了“${label}”`;
      });
      return button;
    };
    make('使用', 30, 40);
    make('禁用', 250, 40, { disabled: true });
    make('已选', 470, 40, { selected: true, selectedSkin: skins.gold });
    make('这是一个很宽的按钮', 30, 130, { width: 640 });
    const dotted = make('带红点', 30, 220);
    // The button itself is the parent, so the mark moves with it. At 176 and 30 wide it reaches
    // 206, which is 6 past the right edge of the button.
    put(dotted, new Picture(skins.box), 176, -12, { width: 30, height: 30 });
    // With both anchors at 0.5, x and y name the centre and the button grows evenly: 200 at a
    // scale of 1.2 spans 240 to 480.
    make('放大', 360, 254, { scaleX: 1.2, scaleY: 1.2, anchorX: 0.5, anchorY: 0.5 });
    caption(page, 320, '复选框');
    const check = put(page, new CheckBox(skins.box, '今日不再提示'), 30, 352, {
      labelSize: 24,
      labelColors: '#4a2c6d',
    });
    check.selectedSkin = skins.ticked;
    check.on('click', check, () => {
      check.selected = !check.selected;
    });
    caption(page, 480, '进度条');
    // 0.02 of 400 is 8 pixels, less than the two 14-pixel margins together, so this bar shows a
    // fill that has no room for its middle.
    [0, 0.02, 0.3, 0.65, 1].forEach((value, i) => {
      put(page, new ProgressBar(skins.track), 30, 520 + i * 44, {
        fillSkin: skins.fill,
        sizeGrid: '0,14,0,14',
        width: 400,
        value,
      });
    });
    const moving = put(page, new ProgressBar(skins.track), 30, 760, {
      fillSkin: skins.fill,
      sizeGrid: '0,14,0,14',
      width: 660,
    });
    // A step of 0.005 takes 200 frames for a full sweep; the remainder then brings the value back
    // to the start, so it never stays at 1 or above.
    moving.timer.everyFrames(1, moving, () => {
      moving.value = (moving.value + 0.005) % 1;
    });
  },
};

/**
 * One line of the long list. It holds no index or data of its own; the list's `renderHandler`
 * fills it in.
 */
class Row extends Box {
  text = this.addChild(new Label());
  button = this.addChild(new Button(skins.gold, '领取'));

  constructor() {
    super();
    this.width = 620;
    this.height = 90;
    // The field initialisers have already run by now, right after `super()`, and added the label
    // and the button. The card must go in at index 0 to lie behind them, and that is also why
    // `children[0]` below is the card.
    this.addChildAt(new Picture(skins.card), 0);
    Object.assign(this.children[0], { sizeGrid: '20,20,20,20', width: 620, height: 90 });
    Object.assign(this.text, { x: 24, y: 30, color: '#4a2c6d' });
    Object.assign(this.button, { x: 470, y: 14, sizeGrid: '0,40,0,40', width: 130, height: 60 });
  }
}

/**
 * The order of the fields is the order of drawing: halo, face, text. The halo is 120 wide at -5
 * behind a face of 110, so a rim of 5 shows on each side when it is visible.
 */
class Cell extends Box {
  halo = this.addChild(new Picture(skins.rose));
  face = this.addChild(new Picture(skins.card));
  text = this.addChild(new Label());

  constructor() {
    super();
    this.width = this.height = 110;
    Object.assign(this.halo, { sizeGrid: '30,30,30,30', x: -5, y: -5, width: 120, height: 120 });
    Object.assign(this.face, { sizeGrid: '20,20,20,20', width: 110, height: 110 });
    Object.assign(this.text, { width: 110, height: 110, align: 'center', valign: 'middle', color: '#4a2c6d' });
  }
}

// Adds to the same table, so these names come after the ones above. `Object.assign` gives the
// methods no type for their parameter, hence the written-out `Box`.
Object.assign(pages, {
  lists(page: Box) {
    caption(page, 0, '500 行；横向一排；按格选择');
    const rows = put(page, new List(), 40, 30, {
      width: 640,
      height: 480,
      spaceY: 8,
      vScrollBarSkin: '',
      itemRender: Row,
    });
    const told = put(page, new Label(), 40, 1050, { fontSize: 20, color: '#8a6fb0' });
    // Set before the array is assigned, so the first drawing of the rows already goes through it.
    rows.renderHandler = (row: Row, index) => {
      row.text.text = `第 ${index + 1} 名  ${rows.array[index]}`;
      // Assigned, not added with `on`: a row drawn again for another index then has one handler
      // with the current number, instead of a pile of old ones.
      row.button.clickHandler = () => {
        told.text = `领取第 ${index + 1} 名的奖励`;
      };
    };
    // 7919 shares no factor with 1000, so the 500 numbers all differ: 0, 919, 838 and so on. The
    // second figure falls from 1000000 to 384234.
    rows.array = Array.from({ length: 500 }, (_, i) => `主播${(i * 7919) % 1000} 人气 ${1e6 - i * 1234}`);

    const across = put(page, new List(), 40, 540, { width: 640, spaceX: 12, hScrollBarSkin: '', itemRender: Cell });
    // Five cells of 110 with four gaps of 20 take 630 of the 640.
    const grid = put(page, new List(), 40, 690, { width: 640, height: 340, spaceX: 20, spaceY: 14, itemRender: Cell });
    grid.vScrollBarSkin = '';
    for (const list of [across, grid]) {
      const draw = (cell: Cell, index: number) => {
        cell.text.text = list.array[index];
        cell.halo.visible = index === list.selectedIndex;
      };
      list.renderHandler = draw;
      list.selectEnable = true;
      list.selectHandler = index => {
        // The halo is decided while a cell is drawn, so the cells must be drawn again for the old
        // one to lose it and the new one to get it.
        list.refresh();
        told.text = `选中 ${index}`;
      };
      list.array = Array.from({ length: 60 }, (_, i) => i);
    }
  },

  panels(page: Box) {
    caption(page, 0, '竖向面板里有横向列表；右侧为双向面板');
    const outer = put(page, new Panel(), 20, 40, { width: 420, height: 700, vScrollBarSkin: skins.track });
    // Six groups at a step of 200 need about 1200, more than the panel's 700, so it has to scroll
    // while the lists inside scroll sideways.
    for (let i = 0; i < 6; i++) {
      put(outer, new Label(`第 ${i + 1} 组`), 10, i * 200 + 10, { color: '#4a2c6d' });
      const list = put(outer, new List(), 10, i * 200 + 50, { width: 380, spaceX: 10, hScrollBarSkin: '' });
      list.itemRender = Cell;
      list.renderHandler = (cell: Cell, index) => {
        // A cell is built with its halo showing, and nothing is selected here, so it has to be
        // switched off.
        cell.halo.visible = false;
        cell.text.text = index;
      };
      // Twelve empty entries: just the length counts, because the cells show their index.
      list.array = Array.from({ length: 12 });
    }
    const map = put(page, new Panel(), 460, 40, { width: 240, height: 700, vScrollBarSkin: '', hScrollBarSkin: '' });
    // Six columns and ten rows at a step of 130: number 13 lands at 130, 260. The last column
    // starts at 650 and the last row at 1170, both beyond the panel, so it scrolls in both
    // directions.
    for (let i = 0; i < 60; i++) {
      put(map, new Button(skins.rose, String(i)), (i % 6) * 130, Math.floor(i / 6) * 130, { width: 110 });
    }
  },

  inputs(page: Box) {
    caption(page, 0, '输入框、标签页、翻页');
    const told = put(page, new Label(), 40, 420, { color: '#4a2c6d' });
    // Lays a card and an input over the same rectangle and returns the input. `values` is spread
    // last and can override the shared settings.
    const make = (y: number, height: number, values: Partial<TextInput>) => {
      put(page, new Picture(skins.card), 40, y, { sizeGrid: '20,20,20,20', width: 640, height });
      const input = put(page, new TextInput(), 40, y, {
        width: 640,
        height,
        padding: '8,20,8,20',
        color: '#4a2c6d',
        ...values,
      });
      input.on('input', told, () => {
        told.text = `输入：${input.text}`;
      });
      input.on('enter', told, () => {
        told.text = `回车：${input.text}`;
      });
      return input;
    };
    make(40, 60, { prompt: '请输入昵称', maxLength: 7 });
    make(120, 60, { prompt: '只能输入数字', allow: '0-9', align: 'center', fontSize: 30 });
    make(200, 200, { multiline: true, leading: 6 }).text = '公会公告\n'.concat(
      '欢迎大家每天签到，一起升级！'.repeat(12),
    );

    const tab = put(page, new Tab(), 40, 500, { skin: skins.gold, selectedSkin: skins.rose, width: 640, height: 64 });
    Object.assign(tab, {
      sizeGrid: '0,40,0,40',
      space: 8,
      labelColors: '#7b5cb8,#7b5cb8,#ffffff',
      labels: '道具,礼物,装备,碎片',
    });
    const book = put(page, new Pages(), 40, 580);
    // The pages are made from the tab's own labels and named `item0` to `item3` in that order, so
    // a tab's index is also its page's number.
    tab.labels.split(',').forEach((name, i) => {
      const sheet = Object.assign(new Label(`这里是${name}`), { name: `item${i}`, fontSize: 40, color: '#ff5fa2' });
      book.addChild(sheet);
    });
    tab.selectHandler = index => {
      book.selectedIndex = index;
    };
    // Comes after the handler is set, so that this first selection can reach the book too.
    tab.selectedIndex = 0;
  },
});

// The module is fetched when the page is first opened. The function returns at once, and the box
// stays empty until the import resolves.
pages.items = page => {
  import('./items').then(m => m.showItems(page));
};

pages.widgets = page => {
  import('./widgets').then(m => m.showWidgets(page));
};

export function openGallery() {
  start();
  stage.background = '#f1e6ff';
  setDefaultFont('GameFont');
  // A bare `?gallery` yields an empty string, so `||` is needed here; `??` would let it through.
  const wanted = new URLSearchParams(location.search).get('gallery') || 'texts';
  let shown: Box | null = null;
  // Keeps one page box at a time: the previous one is destroyed before its successor is made. The
  // offset of 120 leaves room for the row of buttons.
  const show = (name: string) => {
    shown?.destroy();
    shown = put(stage as unknown as Box, new Box(), 0, 120);
    pages[name](shown);
  };
  Object.keys(pages).forEach((name, i) => {
    const tab = put(stage as unknown as Box, new Button(skins.gold, name), 10 + i * 101, 24, {
      width: 96,
      labelSize: 18,
    });
    tab.sizeGrid = '0,40,0,40';
    tab.on('click', tab, () => show(name));
  });
  // The font face and the first page wait for the manifest; an unknown name falls back to `texts`.
  files.readManifest('version.json', () => {
    addFontFace('GameFont', 'Font_dorn.TTF');
    show(wanted in pages ? wanted : 'texts');
  });
}
