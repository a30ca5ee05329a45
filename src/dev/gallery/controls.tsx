/** Pages of the gallery: the engine's controls. */
import { colour, type Gloss, gloss, quality } from '../../../art/palette';
import {
  Box,
  Card,
  Check,
  GainButton,
  IconButton,
  Input,
  ItemCell,
  Label,
  List,
  ListRow,
  MainButton,
  Note,
  OtherButton,
  Pages,
  Panel,
  Piece,
  PillTabs,
  ProgressBar,
  QuietButton,
  RichText,
  RoundButton,
  Section,
  SmallButton,
  Switch,
  Text,
  TextInput,
  Title,
} from '../../../layouts/kit';
import type { LayoutNode } from '../../../layouts/kit/jsx-runtime';
import * as engine from '../../engine';

/** A page from its layout; `begin` brings it to life, with the layout's `var`s as members. */
const page =
  (layout: LayoutNode, begin: (view: any) => void) =>
  (box: engine.Box): void => {
    // As it would come from its file.
    begin(box.addChild(engine.createNode(JSON.parse(JSON.stringify(layout)))));
  };

/**
 * The order of the palette's keys matters: the pages below pick tones by position, and need at
 * least five of them.
 */
const tones = Object.keys(gloss) as Gloss[];
const notice = '今晚八点，主播小雨将在“星光舞台”为大家带来全新的歌舞表演！礼物满 10000 金币即可获得限量头像框。';
const rich = `<font color='${colour.ink}'>恭喜玩家<span color='${colour.rose}'>小星星</span>获得<font style='fontSize:34' color='#ff9f3d'>钻石×100</font><img src='Common/token_diamond.png' width='34' height='34'/>和<img src='Common/token_goldcoin.png' width='26' height='26'/>金币！<br/>点击<a href='game://room' color='#3f8cff'>进入直播间</a>一起庆祝&nbsp;&lt;3</font>`;

/**
 * The first two labels are ink without an outline. The others are white with an outline of a sixth
 * of their size, so 36 gets 6 and 48 gets 8, coloured by the third entry of the tone's gloss. The
 * vertical offsets are a table written by hand: another size needs another entry there.
 */
const texts = page(
  <Box>
    <Title text="大小、颜色、描边" x={150} />
    {[20, 24, 28, 36, 48].map((fontSize, i) => (
      <Label
        text={`星光直播 Star 1,234 万 ${fontSize}`}
        fontSize={fontSize}
        x={30}
        y={60 + [0, 34, 72, 114, 166][i]}
        color={i < 2 ? colour.ink : '#ffffff'}
        stroke={i < 2 ? 0 : fontSize / 6}
        strokeColor={gloss[tones[i]][2]}
      />
    ))}
    <Section text="换行、对齐、行距" x={30} y={300} />
    {(['left', 'center', 'right'] as const).map((align, i) => (
      <Card x={30 + i * 222} y={350} width={212} height={260}>
        <Text
          text={notice}
          width={212}
          height={260}
          wordWrap
          padding="12,12,12,12"
          fontSize={20}
          leading={i * 4}
          align={align}
          valign={(['top', 'middle', 'bottom'] as const)[i]}
        />
      </Card>
    ))}
    <Section text="特殊字符" x={30} y={640} />
    <Text text="👨‍👩‍👧家人 👍🏽赞 🇨🇳 ★★☆ ①②③ é" x={30} y={690} fontSize={28} />
    <Section text="富文本，带链接" x={30} y={750} />
    <RichText var="rich" x={30} y={800} width={660} wordWrap leading={8} innerHTML={rich} />
    <Note var="told" text="点一点链接" x={30} y={920} />
    <Section text="图片字体" x={30} y={970} />
    {['mainui', 'BossRedFont', 'vipFont', 'charm'].map((font, i) => (
      <Label font={font} text="12345" x={30 + (i % 2) * 330} y={1020 + Math.floor(i / 2) * 70} />
    ))}
  </Box>,
  view => {
    // The labels that use these fonts already exist when loading starts. Each font is registered
    // under the name its label gives, and just when loading reports success; a failed one is left
    // unregistered.
    for (const name of ['mainui', 'BossRedFont', 'vipFont', 'charm']) {
      const font = new engine.BitmapFont();
      font.load(`res/Font/${name}.fnt`, there => there && engine.registerFont(name, font));
    }
    view.rich.on('link', view, (address: string) => {
      view.told.text = `链接：${address}`;
    });
  },
);

/**
 * The tones fill three columns: number 4 goes to x 255, y 90. The fixed buttons begin at y 190, so
 * there is room for two rows, or six tones; a seventh would land at 180, on top of them. The
 * progress bars use the first five tones as parts of file names, so each of those needs its `bar_`
 * picture.
 */
const buttons = page(
  <Box>
    {tones.map((tone, i) => (
      <MainButton tone={tone} label={tone} x={20 + (i % 3) * 235} y={Math.floor(i / 3) * 90} width={220} />
    ))}
    <MainButton label="带红点" dot="dot" x={20} y={190} width={220} />
    <GainButton label="禁用" disabled x={255} y={190} width={220} />
    <OtherButton label="已选" selected x={490} y={190} width={220} />
    <QuietButton label="这是一个很宽的按钮" x={20} y={280} width={690} />
    <SmallButton label="领取" x={20} y={370} />
    {(['close', 'back', 'left', 'right', 'plus', 'minus', 'help'] as const).map((kind, i) => (
      <RoundButton kind={kind} x={170 + i * 76} y={364} />
    ))}
    <IconButton icon="Common/token_diamond.png" label="充值" dot="dot2" x={20} y={460} />
    <IconButton icon="Common/token_medal.png" label="排行" x={130} y={460} />
    <Check var="check" label="今日不再提示" x={260} y={470} />
    <Switch var="power" x={560} y={474} />
    <Section text="进度条" x={20} y={590} />
    {[0, 0.02, 0.35, 0.7, 1].map((value, i) => (
      <ProgressBar
        skin="Common/bar_back.png"
        fillSkin={`Common/bar_${tones[i]}.png`}
        sizeGrid="0,16,0,16"
        value={value}
        x={20}
        y={640 + i * 44}
        width={400}
        height={32}
      />
    ))}
    <Note var="told" text="点一点" x={20} y={880} />
  </Box>,
  view => {
    // `dot` and `dot2` are the names given to the marks in the layout, which makes them members of
    // the view.
    view.dot.visible = view.dot2.visible = true;
    // The page flips the state itself. `box` is a new constant in each round, so each listener
    // keeps its own control.
    for (const box of [view.check, view.power]) {
      box.on('click', view, () => {
        box.selected = !box.selected;
      });
    }
    view.forEachChildren((node: any) => {
      // Compares with `undefined` on purpose: an empty label still belongs to a button and must
      // pass, while nodes without such a property are left out.
      if (node.label === undefined) return;
      node.on('click', node, () => {
        // A button without a caption is reported by its name or, failing that, by its skin.
        view.told.text = `点了“${node.label || node.name || node.skin}”`;
      });
    });
  },
);

/**
 * `var` names a single node and becomes a member of the view; `name` marks parts that repeat in
 * each row or cell and are looked up from there.
 */
const lists = page(
  <Box>
    <Note text="500 行；横向一排；多列" x={40} />
    <List var="rows" x={40} y={34} width={640} height={470} spaceY={8} vScrollBarSkin="">
      <ListRow width={640} height={90}>
        <Text name="text" x={24} height={90} valign="middle" />
        <SmallButton name="button" label="领取" x={490} y={16} />
      </ListRow>
    </List>
    <List var="across" x={40} y={540} width={640} height={110} spaceX={12} hScrollBarSkin="" selectEnable>
      <ItemCell quality={3} countVar="count" />
    </List>
    <List var="grid" x={40} y={680} width={640} height={340} spaceX={30} spaceY={14} vScrollBarSkin="" selectEnable>
      <Box width={104} height={104}>
        <Piece kind="frame_select" name="halo" x={-5} y={-5} width={114} height={114} visible={false} />
        <ItemCell quality={1} countVar="count" />
      </Box>
    </List>
    <Note var="told" x={40} y={1050} />
  </Box>,
  ({ rows, across, grid, told }) => {
    // Looks the parts up in the row it is handed, so it works for whichever row is being drawn.
    // Index 2 reads as place 3 with 997532.
    rows.renderHandler = (row: engine.Box, index: number) => {
      row.findChild<engine.Label>('text').text =
        `第 ${index + 1} 名  主播${rows.array[index]} 人气 ${1e6 - index * 1234}`;
      // Assigning replaces the handler of the previous drawing, so a row answers with its current
      // index alone.
      row.findChild<engine.Button>('button').clickHandler = () => {
        told.text = `领取第 ${index + 1} 名的奖励`;
      };
    };
    rows.array = Array.from({ length: 500 }, (_, i) => (i * 7919) % 1000);
    // One handler serves both lists, though their cells differ.
    for (const list of [across, grid]) {
      list.renderHandler = (cell: any, index: number) => {
        cell.count.text = index;
        const halo = cell.findChild('halo');
        // The cells of `across` have no halo of their own, so the lookup may come back empty.
        if (halo) halo.visible = index === list.selectedIndex;
      };
      list.selectHandler = (index: number) => {
        told.text = `选中 ${index}`;
        // Selection shows just while drawing, so the cells are drawn again to move the halo.
        list.refresh();
      };
      // The entries stay undefined; the length alone matters, because the cells show their index.
      list.array = Array.from({ length: 60 });
    }
  },
);

/**
 * Eight groups at a step of 190 come to about 1520 in a panel of 900. The buttons on the right
 * start as far out as 750 and 1170, beyond 240 by 900, so that panel scrolls both ways. The
 * quality goes round its table by remainder, so the number of groups may exceed the number of
 * qualities.
 */
const panels = page(
  <Box>
    <Note text="竖向面板里的横向列表；双向面板" x={20} />
    <Panel x={20} y={40} width={420} height={900} vScrollBarSkin="Common/scroll.png">
      {Array.from({ length: 8 }, (_, i) => (
        <Box y={i * 190} width={400} height={180}>
          <Section text={`第 ${i + 1} 组`} width={390} />
          <List name="list" y={50} width={390} height={110} spaceX={10} hScrollBarSkin="">
            <ItemCell quality={i % quality.length} countVar="count" />
          </List>
        </Box>
      ))}
    </Panel>
    <Panel x={460} y={40} width={240} height={900} vScrollBarSkin="" hScrollBarSkin="">
      {Array.from({ length: 60 }, (_, i) => (
        <SmallButton label={String(i)} x={(i % 6) * 150} y={Math.floor(i / 6) * 130} />
      ))}
    </Panel>
  </Box>,
  view => {
    // The eight lists share one name, since a single `var` could hold just one of them. The walk
    // has to reach them inside the group boxes of the panel; other nodes are passed over by name.
    view.forEachChildren((node: any) => {
      if (node.name !== 'list') return;
      node.renderHandler = (cell: any, index: number) => {
        cell.count.text = index;
      };
      node.array = Array.from({ length: 12 });
    });
  },
);

/**
 * The captions of the tabs and the pages beneath are written out separately. They must stay in the
 * same order and number, because the tab's index is what picks the page, `item0` to `item3`.
 */
const inputs = page(
  <Box>
    <Input var="nick" prompt="请输入昵称" maxLength={7} x={40} width={640} height={60} />
    <Input
      var="amount"
      prompt="只能输入数字"
      allow="0-9"
      align="center"
      fontSize={30}
      x={40}
      y={80}
      width={640}
      height={60}
    />
    <Card x={40} y={160} width={640} height={200}>
      <TextInput var="letter" multiline width={640} height={200} padding="12,20,12,20" leading={6} color={colour.ink} />
    </Card>
    <Note var="told" text="输入试试" x={40} y={376} width={640} wordWrap />
    <PillTabs var="tab" labels="道具,礼物,装备,碎片" x={40} y={500} width={640} />
    <Pages var="pages" x={40} y={580}>
      {['道具', '礼物', '装备', '碎片'].map((text, i) => (
        <Text name={`item${i}`} text={`这里是${text}`} fontSize={40} color={colour.rose} />
      ))}
    </Pages>
  </Box>,
  view => {
    view.letter.text = `公会公告\n${'欢迎大家每天签到，一起升级！'.repeat(12)}`;
    for (const input of [view.nick, view.amount, view.letter]) {
      // Three inputs and two kinds of event make six listeners, each keeping its own `type` and
      // `input`.
      for (const type of ['input', 'enter']) {
        input.on(type, view, () => {
          view.told.text = `${type}: ${input.text}`;
        });
      }
    }
    view.tab.selectHandler = (index: number) => {
      view.pages.selectedIndex = index;
    };
    // Selected after the handler is set, so the first page is chosen by the same route as later
    // ones.
    view.tab.selectedIndex = 0;
  },
);

/**
 * The keys become the names of the tabs and of the pages in the address, and their order is the
 * order of the tabs.
 */
export const controlPages = { texts, buttons, lists, panels, inputs };
