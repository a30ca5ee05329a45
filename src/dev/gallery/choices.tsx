/** Drop-downs, a carousel, pages, and rows of different heights. */
import '../../game';
import {
  Box,
  Card,
  DropDown,
  ItemCell,
  List,
  ListRow,
  Paper,
  RoundButton,
  ScaleList,
  Section,
  Text,
  VerticalListEx,
} from '../../../layouts/kit';
import * as engine from '../../engine';
import { ListPageRender } from '../../Manager/ListPageRender';
import { ComboItemData, ComboList } from '../../Modules/CardFight/CommonUse/ComboList';
import type { Row } from '../../Modules/Common/lists/VerticalListEx';
import { DropListHandler } from '../../Modules/Mammon/DropListHandler';
import * as ui from '../../ui';

/**
 * Must keep at least as many entries as `cars`, which is drawn by index, and eight for the `% 8`
 * of the pages.
 */
const goods = [1002013, 3002, 3, 1001001, 1051002, 1, 2, 1010001];
const cars = [1, 2, 3, 4, 5, 6, 7];

/**
 * Built once as a tree of data and turned into nodes in `showChoices`. Each `var` becomes a member
 * of the view that `draw` receives, so renaming one here means renaming it there.
 */
const page = (
  <Box>
    <Section text="轮播：选中的在中间放大" x={30} width={660} />
    <ScaleList var="cars" y={50} width={720} height={250} hScrollBarSkin="" space={10} maxScale={1.6} scaleIndex={2}>
      <Card width={124} height={150} y={125} anchorY={0.5}>
        <Box var="place" x={10} y={23} />
      </Card>
    </ScaleList>
    <RoundButton kind="left" var="previous" x={20} y={300} />
    <RoundButton kind="right" var="next" x={636} y={300} />
    <Text var="told" x={260} y={316} width={200} align="center" />

    <Section text="每页八个" x={30} y={380} width={660} />
    <Paper x={124} y={430} width={472} height={240} />
    <List var="pages" x={140} y={440} width={440} height={220} repeatY={2} spaceX={6} spaceY={8} hScrollBarSkin="">
      <ItemCell iconVar="icon" frameVar="frame" />
    </List>
    <Box var="points" y={680} />

    <Section text="高度不一的行" x={30} y={720} width={660} />
    <VerticalListEx var="rows" x={30} y={770} width={330} height={380} vScrollBarSkin="" spaceY={10}>
      <ListRow back="back" width={330} height={80}>
        <Text name="text" x={24} width={290} wordWrap leading={6} />
      </ListRow>
    </VerticalListEx>
    <DropDown var="drop" x={380} y={770} rows={3} />
    <DropDown var="dropUp" x={380} y={1000} rows={3} up />
    <Box var="combo" x={380} y={1090} />
  </Box>
);

/**
 * Puts a layout node behind the `Row` interface of the uneven list. The data of a row is just its
 * number of lines, from which both the height and the text follow.
 */
class TextRow implements Row {
  private text: engine.Label;

  constructor(private node: engine.Sprite & { back?: engine.Sprite }) {
    this.text = node.findChild('text');
  }

  /**
   * Depends on the data alone, not on what the row shows at the moment: 1 line gives 62, 3 give
   * 126, 5 give 190. `SetData` uses the same formula for the background, so the two can't drift
   * apart.
   */
  calHeight = (lines: number) => lines * 32 + 30;
  setVisible(visible: boolean) {
    this.node.visible = visible;
  }
  setPos(x: number, y: number) {
    engine.set(this.node, { x, y });
  }
  onDispose() {}

  SetData(lines: number) {
    // `back` exists because the layout's `ListRow` names it; without that attribute the `!` would
    // be wrong.
    this.node.back!.height = this.calHeight(lines);
    this.text.y = 14;
    this.text.text = Array.from({ length: lines }, (_, i) => `第 ${i + 1} 档奖励`).join('\n');
  }
}

function draw(view: any) {
  view.cars.renderHandler = (cell: any, index: number) => {
    // A cell can be drawn more than once, and each drawing adds a picture; without clearing, they
    // would pile up.
    cell.place.removeChildren();
    const icon = cell.place.addChild(new engine.Picture(`res/Image/goods/icon_${goods[index]}.png`));
    engine.set(icon, { width: 104, height: 104 });
  };
  view.cars.onSelectIndexChange = (index: number) => {
    view.told.text = `第 ${index + 1} 个`;
  };
  view.cars.array = cars;
  view.previous.clickHandler = () => view.cars.selectIndex--;
  view.next.clickHandler = () => view.cars.selectIndex++;
  // After the array, so that there is something to jump to: index 2 is the third of seven.
  view.cars.jumpToIndex(2);

  view.pages.renderHandler = (cell: any, index: number) => {
    // Eight goods against seven frames, so the pairs shift from page to page: item 8 has the goods
    // of item 0 but `frame_1`.
    cell.icon.skin = `res/Image/goods/icon_${goods[index % 8]}.png`;
    cell.frame.skin = `Common/frame_${index % 7}.png`;
  };
  view.pages.array = Array.from({ length: 24 }, (_, i) => i);
  // Must agree with the eight per page of the layout; 24 items make three pages.
  new ListPageRender(view.pages, 8, view.points);

  // The creator and the handler are in place before the array brings the rows into being.
  view.rows.itemCreator = TextRow;
  view.rows.renderHandler = (row: TextRow, lines: number) => row.SetData(lines);
  // Numbers of lines, which give heights of 62, 126, 94, 62, 158, 94, 190 and 62.
  view.rows.array = [1, 3, 2, 1, 4, 2, 5, 1];

  const tell = (index: number) => {
    view.told.text = `选了 ${index}`;
  };
  const options = ['全部品质', '绿色', '蓝色', '紫色', '橙色', '红色'];
  for (const root of [view.drop, view.dropUp]) new DropListHandler(root, options, tell);
  const combo = new ComboList<number>(view.combo.addChild(new ui.Common.ComboListUI()));
  combo.SetItemDatas(['今日', '本周', '本月'].map((text, i) => new ComboItemData(text, i)));
  // The callback may come without an index; that is reported as 0.
  combo.SetCallBack(null, index => tell(index ?? 0));
  // The combo is a helper object beside the view, so its end is tied to the view's.
  view.onDispose = () => combo.Destroy();
}

export function showChoices(box: engine.Box) {
  // The layout mentions these two by name, so they are registered before `createNode` meets them.
  engine.register('ScaleList', () => ui.ScaleList);
  engine.register('VerticalListEx', () => ui.VerticalListEx);
  engine.files.load(['ui.zip', 'res/atlas/WebCast.atlas'], {
    done: () => {
      // The layouts are installed before `draw`, which constructs `ComboListUI`.
      engine.layouts.install(JSON.parse(new engine.Zip(engine.files.get('ui.zip')).read('ui.json')!));
      // The copy through JSON gives each opening its own plain data, leaving the shared `page`
      // untouched.
      draw(box.addChild(engine.createNode(JSON.parse(JSON.stringify(page)))));
    },
  });
}
