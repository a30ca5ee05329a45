import { beforeEach, expect, test } from 'vitest';
import { begin, news, scene, scenes, ui, view } from './fixture';

beforeEach(() => begin());

test('screens open, cover each other, come back and close in a fixed order', () => {
  const City = scene('City');
  const Main = view('Main');
  const [A, B] = ['A', 'B'].map(name => view(name));
  scenes().joinScene(City, [1]);
  expect(news()).toEqual(['big cover', 'City.init 1', 'City.show', 'loaded City City', 'no cover']);
  ui().OpenSceneMainUI(Main, [2]);
  expect(news()).toEqual(['cover', 'no cover', 'Main.init 2', 'Main.show 2', 'shown Main', 'loaded Main Main']);

  ui().openView(A, [3]);
  ui().openView(A);
  expect(news()).toEqual([
    ...['cover', 'no cover', 'A.init 3', 'A.show 3', 'shown A', 'loaded A A'],
    ...['City.hide', 'Main.hide'],
  ]);
  ui().openView(B, null, false);
  expect(news()).toEqual(['A.hide', 'B.init', 'B.show', 'shown B', 'loaded B B', 'Main.hide']);
  ui().openView(A, [4]);
  expect(news()).toEqual(['B.hide', 'A.show 4', 'shown A', 'loaded A A']);
  expect(ui().openViewList.length).toBe(3);

  const a = ui().curView!;
  a.close();
  expect(news()).toEqual(['A.hide', 'B.show', 'shown B']);
  ui().closeView2(B);
  expect(news()).toEqual(['B.hide', 'A.show', 'shown A']);
  expect(ui().curView).toBe(a);
  a.close();
  expect(news()).toEqual(['A.hide', 'City.show', 'Main.show', 'shown Main']);
});
