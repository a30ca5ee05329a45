/** Controls, the interface kit and widgets in all their states, to look at and to try: "/?gallery", "/?gallery=kit". */
import { Panel, PillTabs } from '../../../layouts/kit';
import {
  addFontFace,
  Box,
  createNode,
  files,
  type Panel as PanelNode,
  setDefaultFont,
  stage,
  start,
  type Tab,
} from '../../engine';
import { controlPages } from './controls';
import { kitPages } from './kit';

/**
 * Later spreads and keys win over earlier ones of the same name. The entries with `import` fetch
 * their module on opening and fill the box afterwards. Names are joined with commas for the tabs,
 * so none may contain one.
 */
const pages: Record<string, (page: Box) => void> = {
  ...controlPages,
  ...kitPages,
  items: page => import('./items').then(m => m.showItems(page)),
  page: page => import('./page').then(m => m.showPage(page)),
  choices: page => import('./choices').then(m => m.showChoices(page)),
  fight: page => import('./fight').then(m => m.showFight(page)),
  sounds: page => import('./sounds').then(m => m.showSounds(page)),
  trails: page => import('./trails').then(m => m.showTrails(page)),
  widgets: page => import('./widgets').then(m => m.showWidgets(page)),
};

export function openGallery() {
  start();
  stage.background = '#f1e6ff';
  setDefaultFont('GameFont, GameTexts');
  // Each step waits for the one before: manifest, then font faces and atlas, then the tabs.
  files.readManifest('version.json', () => {
    addFontFace('GameFont', 'Font_dorn.TTF');
    addFontFace('GameTexts', 'Font_texts.TTF');
    files.load('res/atlas/Common.atlas', { done: show });
  });
}

function show() {
  const names = Object.keys(pages);
  const width = names.length * 116;
  const tabs = PillTabs({ var: 'tab', labels: names.join(','), width, height: 52, labelSize: 20 });
  // The tab strip is wider than the 720 of its panel, which scrolls it; `var: 'tab'` makes it a
  // member of the created node.
  const { tab, hScrollBar } = stage.addChild(
    createNode<PanelNode & { tab: Tab }>(Panel({ y: 20, width: 720, height: 52, hScrollBarSkin: '', children: tabs })),
  );
  let page: Box | null = null;
  tab.selectHandler = (index: number) => {
    page?.destroy();
    page = stage.addChild(new Box());
    page.y = 100;
    pages[names[index]](page);
    // Brings the chosen tab near the middle: number 5 starts at 580, and scrolling by 280 puts it
    // at 300.
    hScrollBar.value = index * 116 - 300;
  };
  // An unknown or absent name gives -1, which is raised to 0, the first page.
  tab.selectedIndex = Math.max(0, names.indexOf(new URLSearchParams(location.search).get('gallery') ?? ''));
}
