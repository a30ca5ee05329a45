/** The item cell with all that it can show. */
import '../../game';
import { type Box, files, Label, layouts, set, Zip } from '../../engine';
import { Global } from '../../Modules/Common/Global';
import { CommonItem } from '../../Modules/Package/View/CommonItem';

/**
 * The files that withItems loads before anything is drawn. Its done callback reads ui.zip itself,
 * so that entry must stay in the list.
 */
const needed = ['ui.zip', 'res/config/config.zip', 'res/atlas/Common.atlas'];

export const showItems = (page: Box) => withItems(() => draw(page));

/** Loads what item cells need. */
export function withItems(show: () => void) {
  // The layouts must be installed before show runs, since show is what creates the nodes. An
  // import of this module alone loads nothing.
  files.load(needed, {
    done: () => {
      layouts.install(JSON.parse(new Zip(files.get('ui.zip')).read('ui.json')!));
      show();
    },
  });
}

type Sample = [title: string, ...cells: [fill: (cell: CommonItem) => void, scale?: number][]];

/**
 * Makes a fill function for the common case: data by id first, then the effect switched on or off.
 */
const byId =
  (id: number, num = 1, effect = false) =>
  (cell: CommonItem) => {
    cell.setDataByTypeId(id, num, true);
    cell.showEffect(effect);
  };

/**
 * Each row is a title followed by cells, and a cell is a fill function with an optional scale. A
 * cell without a scale is drawn at 1.
 */
const samples: Sample[] = [
  ['普通品质', [cell => cell.CleanData()], [byId(4, 60)], [byId(1051001, 12)], [byId(1001001, 25)]],
  ['高品质带光效', [byId(1001002, 3, true)], [byId(1010001, 1234, true)], [byId(1010015, 99, true)], [byId(2, 123456)]],
  [
    '设备：星级、阶数、绑定、性别',
    [
      cell => {
        cell.setDataByTypeId(2110253, 1, true, true);
        cell.showEquip();
      },
    ],
    [
      cell => {
        cell.showSexBan = true;
        cell.setDataByTypeId(2240151, 1, true);
        cell.showEquip();
        cell.setSexStatus();
      },
    ],
    [byId(2600151)],
    [byId(2400103, 2)],
  ],
  [
    '拥有与需要；缩小时名字不变',
    [
      cell => {
        cell.setDataByTypeId(1002501);
        cell.SetLeftTxt(3, '#ff6b85');
        cell.SetRightTxt('/10');
      },
    ],
    [cell => cell.setDataByArray([10, 1051003, 5], true)],
    [byId(1051002, 8), 0.82],
    [byId(1032011, 8), 0.6],
  ],
];

function draw(page: Box) {
  // The cast hides that this role has nothing but sex; any other field of it reads as undefined
  // here.
  Global.role_base = { sex: 1 } as typeof Global.role_base;
  samples.forEach(([title, ...cells], row) => {
    const heading = page.addChild(new Label(title));
    set(heading, { x: 60, y: 24 + row * 250, fontSize: 24, color: '#7b5cb8' });
    cells.forEach(([fill, scale = 1], column) => {
      const cell = page.addChild(new CommonItem(true, scale));
      // Rows are 250 apart and columns 156, so the third cell of the second row stands at x 60 + 2
      // * 156 = 372 and y 64 + 250 = 314.
      set(cell, { x: 60 + column * 156, y: 64 + row * 250 });
      fill(cell);
    });
  });
}
