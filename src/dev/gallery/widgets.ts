/** A tab strip, bars of both kinds and a trail. */
import * as kit from '../../../layouts/kit';
import { type Box, type Button, createNode, files, type Label, type LayoutNode, Sprite, set } from '../../engine';
import { ProgressCom } from '../../Modules/Common/bars/ProgressCom';
import { ProgressMaskBar } from '../../Modules/Common/bars/ProgressMaskBar';
import { TabExComponet } from '../../Modules/Common/tabs/TabExComponet';
import { ParticleTrail } from '../../Modules/Common/trails/ParticleTrail';

export function showWidgets(page: Box) {
  // Creates a node, places it and adds it to the page. The x and y given here are set after
  // creation, so they win over those in the node itself. The result is untyped, and callers state
  // the type they need.
  const put = (node: LayoutNode, x: number, y: number): any => page.addChild(set(createNode(node) as Sprite, { x, y }));
  const heading = (text: string, y: number) => put(kit.Section({ text, width: 660 }), 30, y);

  const tabStrip = () => {
    heading('标签多于一屏：箭头翻页，红点提示', 0);
    put(kit.Paper({ width: 660, height: 160 }), 30, 112);
    const tabs = new TabExComponet(put(kit.ScrollTabs({}), 40, 56), 130, 160, 3);
    const told: Label = put(kit.Text({}), 60, 170);
    // In place before the labels and the first selection are set. It looks the label up at the
    // time of the call, and takes the red point off the chosen tab.
    tabs.selectHandler = index => {
      told.text = `这里是${tabs.labels[index]}`;
      tabs.showRedPoint(index, false);
    };
    tabs.labels = ['推荐', '成长', '直播', '公会', '好友', '收集', '活动'];
    tabs.selectedIndex = 0;
    // Indexes count from 0, so the third and the seventh tab get a point.
    for (const index of [2, 6]) tabs.showRedPoint(index, true);
  };

  const bars = () => {
    heading('进度：拉伸与遮罩', 310);
    const fill = kit.Piece({ kind: 'bar_rose', name: 'bar', x: 3, y: 3, height: 24 });
    const back = put(kit.Piece({ kind: 'bar_back', width: 400, height: 30, children: fill }), 30, 366);
    // The space inside the back: 400 - 2 * 3 = 394 wide and 30 - 2 * 3 = 24 high, for the margin
    // of 3 at which the fill is placed.
    const stretched = new ProgressCom(back, 394, 24);
    const ribbon: Sprite = put(kit.Piece({ kind: 'ribbon_gold', width: 400, height: 76 }), 30, 416);
    // Starts at width 0 with the ribbon's full height. The bar below is handed only the ribbon, so
    // the mask is put on it first.
    ribbon.mask = set(new Sprite(), { width: 0, height: 76 });
    const masked = new ProgressMaskBar(ribbon);
    const more: Button = put(kit.MainButton({ label: '增加', width: 180 }), 480, 380);
    more.on('click', more, () => {
      // The modulus is four steps of 0.26, so the value starts over after passing the end: 0.9
      // goes to 1.16 and from there to 0.12. A result can lie slightly above 1.
      const value = (stretched.getValue() + 0.26) % 1.04;
      stretched.SetValue(value);
      masked.tweenTo(value);
    });
  };

  const trail = () => {
    heading('拖尾：拖动星星', 530);
    const star: Sprite = put(kit.Piece({ kind: 'star_on' }), 330, 700);
    star.on('press', star, () => star.startDrag());
    new ParticleTrail().init(star, 'res/Particle/heart.part', 'res/Particle/heart.png');
  };

  files.load('res/atlas/Common.atlas', {
    done: () => {
      // The page may have been closed while the atlas was loading, and then nothing must be added
      // to it.
      if (!page.destroyed) for (const show of [tabStrip, bars, trail]) show();
    },
  });
}
