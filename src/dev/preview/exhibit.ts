import { colour } from '../../../art/palette';
import { BaseView } from '../../Core/View/BaseView';
import { views } from '../../Core/View/UIManager';
import { files, type Sprite, stage } from '../../engine';
import { pass, see, shown } from '../play';

const gap = 24;

export class Exhibition extends BaseView {
  static UiRes = ['res/atlas/Common.atlas'];

  override onInit() {
    this.width = stage.width;
    this.height = stage.height;
    this.graphics.rect(0, 0, this.width, this.height, colour.mist);
  }
}

/** Shows cells and other parts on a plain page, row by row: for those that no screen holds yet. */
export async function exhibit(...parts: Sprite[]) {
  views().popView(Exhibition);
  const page = await see(Exhibition);
  for (const part of parts) page.addChild(part);
  files.load(atlasesOf(page));
  await pass(0.5);
  let [x, y, bottom] = [gap, 2 * gap, 0];
  for (const part of parts) {
    const area = part.bounds();
    if (x > gap && x + area.width > stage.width) [x, y] = [gap, bottom + 2 * gap];
    part.x += Math.min(x, stage.width - area.width) - area.x;
    part.y += Math.min(y, stage.height - area.height) - area.y;
    x += area.width + gap;
    bottom = Math.max(bottom, y + area.height);
  }
}

/** The atlases of all pictures on the page. Usually the screen that holds the parts loads them. */
function atlasesOf(page: Sprite): string[] {
  const skins = shown(page).map(node => ('skin' in node ? String(node.skin) : ''));
  const members = skins.filter(skin => skin && !skin.startsWith('res/'));
  return members.map(member => `res/atlas/${member.slice(0, member.lastIndexOf('/'))}.atlas`);
}
