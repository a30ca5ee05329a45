import { expect, test } from 'vitest';
import { views } from '../../src/Core/View/UIManager';
import { comics } from '../../src/Modules/Comic/ComicManager';
import { ComicView } from '../../src/Modules/Comic/View/ComicView';
import { OpenFunction } from '../../src/Modules/Player/View/OpenFunction';
import { tables } from '../../tables';
import { enterAsNewcomer } from '../entry';
import { pass, see, touchOutside, until } from '../game';

const expOf = (level: number) => tables.level.find(row => row.level === level)!.exp;

test('each of two levels at once tells what it has opened, when the comic is over', async () => {
  const { role } = await enterAsNewcomer(role => Object.assign(role.base, { level: 11, exp: 0 }));
  comics().startComic(tables.Comic[0].comicId);
  const comic = await see(ComicView);
  role.addExp(expOf(11) + expOf(12));
  await pass(3);
  expect(views().getView(OpenFunction)).toBeNull();
  for (; !comic.destroyed; await pass(0.5)) await touchOutside();
  for (const feature of ['城市', '晋升']) {
    await until(() => views().getView(OpenFunction)?.txt.text === feature);
    await touchOutside();
  }
});
