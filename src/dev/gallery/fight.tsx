/** Marked bars, floating numbers, pooled effects and rows of icons. */
import '../../game';
import { Box, ItemCell, Piece, Section, SmallButton } from '../../../layouts/kit';
import * as engine from '../../engine';
import { fontSets } from '../../Manager/FontManager';
import { AnimatorPool } from '../../Modules/CardFight/CommonUse/AnimatorPool';
import { FightFloatText } from '../../Modules/CardFight/CommonUse/FightFloatText';
import { FightScoreWithCondAnim } from '../../Modules/CardFight/CommonUse/FightScoreWithCondAnim';
import { GroupIconItem, GroupIconView } from '../../Modules/CardFight/CommonUse/GroupIconView';
import { SliderBlock, SliderBlockItem } from '../../Modules/CardFight/CommonUse/SliderBlock';
import { SliderByMask } from '../../Modules/CardFight/CommonUse/SliderByMask';

/**
 * A mark of three stars. The layout sets no x for the mark or its stars; the names are what other
 * code can find them by.
 */
const Mark = ({ name }: { name: string }) => (
  <Box name={name} y={-26}>
    {[1, 2, 3].map(i => (
      <Piece kind="star_on" name={`ImageStar${i}`} width={24} height={24} anchorX={0.5} anchorY={0.5} />
    ))}
  </Box>
);

/**
 * The sizes of the two `front` pieces, 440 by 30 and 300 by 60, are repeated in `draw` and must be
 * changed together.
 */
const page = (
  <Box>
    <Section text="分数条、遮罩条、星格" x={30} y={10} width={660} />
    <Box var="bar" x={60} y={90}>
      <Piece kind="bar_back" x={-4} y={-4} width={448} height={38} />
      <Piece kind="bar_rose" name="front" width={440} height={30} />
      {['Cond1', 'Cond2', 'Cond3'].map(name => (
        <Mark name={name} />
      ))}
    </Box>
    <SmallButton var="hit" label="进攻" x={540} y={72} />
    <Box var="masked" x={60} y={140}>
      <Piece kind="ribbon_gold" name="front" width={300} height={60} />
    </Box>
    <Box var="blocks" x={400} y={154} />

    <Section text="飘字与特效池" x={30} y={220} width={660} />
    <Box var="stage" x={30} y={280} width={660} height={300} />
    <SmallButton var="float" label="飘字" x={30} y={530} />
    <SmallButton var="burst" label="特效" x={180} y={530} />

    <Section text="图标组" x={30} y={610} width={660} />
    <Box var="icons" x={40} y={670} />
    <SmallButton var="more" label="增减" x={30} y={810} />
  </Box>
);

class Block extends SliderBlockItem {
  /**
   * Set after the base constructor returns: it needs `_rootNode` from there, and `ChangeState` can
   * use it only from then on.
   */
  private picture = this._rootNode.addChild(new engine.Picture());

  override ChangeState(isFill: boolean) {
    super.ChangeState(isFill);
    this.picture.skin = `Common/star_${isFill ? 'on' : 'off'}.png`;
  }

  override UpdatePos() {
    this._rootNode.x = this.index * 44;
  }
}

class Icon extends GroupIconItem {
  override SetData(id: number) {
    super.SetData(id);
    (this._rootNode as any).icon.skin = `res/Image/goods/icon_${id}.png`;
  }

  override UpdatePos() {
    // `itemID` serves as the place in the row here, so number 3 stands at 330; the goods' id comes
    // through `SetData`.
    this._rootNode.x = this.itemID * 110;
  }
}

function draw(view: any) {
  const bar = new FightScoreWithCondAnim(view.bar, 'front', 440, 30);
  bar.hasCondTriggerFunc = true;
  // A chained assignment runs from the right, so `Num` is set before `MaxNum`, unlike the bar
  // below.
  bar.MaxNum = bar.Num = 100;
  // Three thresholds for the three marks, `Cond1` to `Cond3`, in the layout.
  bar.SetScoreCond([80, 50, 20]);
  const masked = new SliderByMask(view.masked, 'front', 300, 60);
  masked.MaxNum = 100;
  masked.Num = 60;
  const blocks = new SliderBlock(view.blocks, Block);
  blocks.Max = 5;
  blocks.Num = 3;

  // Sends up four numbers from 100 to 999, at x 60, 210, 360 and 510. Odd ones take one kind of
  // flight and even ones the other, so both are seen side by side.
  const texts = () => {
    for (let i = 0; i < 4; i++) {
      const text: FightFloatText = view.stage.addChild(FightFloatText.GetInstanceFromPool());
      text.text = `-${Math.floor(Math.random() * 900 + 100)}`;
      if (i % 2) text.BusyCompFly(60 + i * 150, 200, 800);
      else {
        text.x = 60 + i * 150;
        text.StartTweenY(60, 1200, 200);
      }
    }
  };
  view.float.clickHandler = texts;
  view.hit.clickHandler = () => {
    bar.ToNum(Math.max(0, bar.Num! - 35), 600);
    // From 60 the targets go to 95, then 130, which is above the maximum of 100, and then 165
    // wraps to 30, provided each change has finished.
    masked.ToNum((masked.Num! + 35) % 135, 600);
    // The remainder by 6 lets the count run from 0 to the full 5: 3, 4, 5, 0.
    blocks.Num = (blocks.Num + 1) % 6;
    texts();
  };

  const effects = new AnimatorPool();
  // The pool is no part of the view, so its effects are destroyed along with it here.
  view.onDispose = () => effects.DestroyAll();
  view.burst.clickHandler = () => {
    for (let i = 0; i < 3; i++) {
      effects.GetAnimItem().PlayFxById1(view.stage, 91 + (i % 2), null, [128, 128], [130 + i * 200, 120]);
    }
  };

  const icons = new GroupIconView(view.icons, Icon);
  icons.IconItemPrefab = JSON.parse(JSON.stringify(<ItemCell quality={4} iconVar="icon" />));
  let count = 4;
  view.more.clickHandler = () => {
    // Runs from 1 to 6 and round again, never past the six ids below. It starts at 4, but the
    // first call comes from the loop at the end, so five icons appear first.
    count = (count % 6) + 1;
    icons.MaxCount = count;
    icons.SetIconDatas([1002013, 3002, 3, 1001001, 1051002, 1].slice(0, count));
  };
  // Plays each demonstration once on opening. `hit` is left out, so the bars keep their starting
  // values until it is pressed.
  for (const button of [view.float, view.burst, view.more]) button.clickHandler();
}

/**
 * Building waits for the configuration archive, because `draw` starts effects straight away.
 */
export function showFight(box: engine.Box) {
  fontSets().RegisterFont('YellowOrange');
  const done = () => draw(box.addChild(engine.createNode(JSON.parse(JSON.stringify(page)))));
  engine.files.load('res/config/config.zip', { done });
}
