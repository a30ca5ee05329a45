/*
 * Checks how images, screens and lists share loaded files and return them. `held` tells how many
 * holders each file has, and most checks come down to that count. The tests steer when answers
 * arrive, either one by one through `answer` or all at once with the files that `begin` provides.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { bus, getInstance } from '../../src/Common';
import { ImgLoader } from '../../src/Core/Loader/ImgLoader';
import { PackLoader } from '../../src/Core/Loader/PackLoader';
import { views } from '../../src/Core/View/UIManager';
import { Box, clock, List, Picture } from '../../src/engine';
import { answer, fresh } from '../../src/engine/testing';
import { BaseItemRender } from '../../src/Manager/BaseItemRender';
import { CommonEnum } from '../../src/Modules/Common/CommonEnum';
import { begin, dice, held, loader, view } from './fixture';

beforeEach(() => {
  begin();
  for (const method of ['warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => {});
});

test('whatever the order of answers, each image shows what it was asked for last, and gives all else back', () => {
  // Replaces the engine state from `begin`, where every file is there, so that answers come only
  // from the calls below.
  fresh();
  const roll = dice(3);
  const paths = ['res/Image/1.png', 'res/Image/2.png', 'res/Image/3.png', 'Common/k.png', ''];
  const images = Array.from({ length: 6 }, () => new Picture());
  const wanted = images.map(() => '');
  for (let round = 0; round < 2000; round++) {
    const i = roll(images.length);
    const path = paths[roll(paths.length)];
    // A third of the rounds answers a path, and one answer in five says that the file is missing.
    // The other rounds mostly ask for an image, and one in twenty of them replaces a picture,
    // possibly while its file is on the way.
    if (roll(3) === 0) answer(path, roll(5) === 0 ? null : { width: 4, height: 4 });
    else if (roll(20) === 0) {
      images[i].destroy();
      images[i] = new Picture();
      wanted[i] = '';
    } else {
      wanted[i] = path;
      getInstance(ImgLoader).SetImgSource(path, images[i]);
    }
    if (roll(2)) clock.step();
  }
  // Answers all paths again and again, so that no request is left open when the result is
  // compared.
  for (let i = 0; i < 20; i++) {
    for (const path of paths) answer(path, { width: 4, height: 4 });
    clock.step();
  }
  expect(images.map(image => image.skin)).toEqual(wanted);
  const holders = Object.values(held()).reduce((sum, count) => sum + count, 0);
  // Holders are counted per image: two images with the same `res/` path count twice. The `Common/`
  // path is not counted.
  expect(holders).toBe(wanted.filter(path => path.startsWith('res/')).length);
  for (const image of images) image.onDispose?.();
  expect(held()).toEqual({});
});

test('a file stays as long as one group needs it', () => {
  const [common, card] = ['Common', 'Card'].map(name => `res/atlas/${name}.atlas`);
  const results: any[] = [];
  const progress: number[] = [];
  bus().on(CommonEnum.loadingProgress, null, (part: number) => void progress.push(part));
  class Screen {
    static UiRes = [common, card];
  }
  getInstance(PackLoader).loadView(Screen, [card], all => results.push(all));
  // Asks for the same class while its first request is still loading. This callback must not run,
  // so `results` ends up with two entries, not three.
  getInstance(PackLoader).loadView(Screen, [card], () => results.push('dropped'));
  loader().load(common, 'other', atlas => results.push(!!atlas));
  expect([loader().isLoading(common), results]).toEqual([true, []]);
  clock.step();
  expect(loader().isLoading()).toBe(false);
  expect(results.sort()).toEqual([true, true]);
  expect(progress.at(-1)).toBe(1);
  // The screen holds both files and the group `other` holds `Common` as well, which makes two.
  expect(held()).toEqual({ Card: 1, Common: 2 });
  loader().clearResByGroup('other');
  // The second call must change nothing. If it took off another holder, `Common` would go while
  // the screen still needs it.
  loader().clearResByGroup('other');
  expect([held(), !!loader().getRes(common)]).toEqual([{ Card: 1, Common: 1 }, true]);
});

test('a list has one script for each cell, which ends with the screen', () => {
  const log: string[] = [];
  class Row extends BaseItemRender {
    constructor(cell: Box, extra: any[]) {
      super(cell, extra);
      // The arguments given to `setListHandler` arrive as an array inside `extra`, hence the two
      // indexes.
      log.push(`new ${extra[0][0]}`);
    }
    SetData(data: string | null, index: number) {
      if (!data) throw new Error('no data');
      this.nodeItem.name = data + index;
    }
    override onDispose() {
      log.push('end');
    }
  }
  const list = new List<string | null, Box>();
  views().popView(view('A', ['A'], { onInit: a => a.addChild(list) }));
  clock.step();
  Object.assign(list, { itemRender: CellBox, height: 100, vScrollBarSkin: '' });
  BaseItemRender.setListHandler(list, Row, 'big');
  list.array = Array.from({ length: 20 }, (_, i) => (i === 2 ? null : 'row'));
  expect(() => clock.step()).toThrow('no data');
  // Read from the list, because how many cells it makes for a height of 100 is its own affair.
  const count = list.cells.length;
  // The row without data throws, yet the other cells must still get theirs, so just one name is
  // missing.
  expect(list.cells.map(cell => cell.name).filter(name => /^row/.test(name)).length).toBe(count - 1);
  list.scrollTo(10);
  clock.step();
  expect(list.getCell(10)!.name).toBe('row10');
  views().closeAllPopViews();
  // As many scripts as cells, even after scrolling: cells that move on to other rows keep their
  // script, and each script ends once.
  expect(log).toEqual([...Array(count).fill('new big'), ...Array(count).fill('end')]);
});

/**
 * The list needs cells with a size to work out how many fit. The class can stand below the test
 * because the test body runs after the whole module has been evaluated.
 */
class CellBox extends Box {
  constructor() {
    super();
    this.width = this.height = 20;
  }
}
