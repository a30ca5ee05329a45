import { expect, test } from 'vitest';
import { GameMain } from '../../src/Modules/Common/GameMain';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { startGame, until } from '../game';

test('the game starts with its own files', async () => {
  await startGame();
  expect(GameMain.bgImg!.texture!.width).toBe(720);
  await until(() => PanelLoginView.Instance?.displayed);
});
