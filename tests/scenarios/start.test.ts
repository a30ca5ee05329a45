import { expect, test } from 'vitest';
import { files } from '../../src/engine';
import { PanelLoginView } from '../../src/Modules/Login/View/PanelLoginView';
import { see, startGame } from '../game';

test('the game starts with its own files', async () => {
  await startGame();
  expect(files.texture('res/Image/Login/miniloadingBg.jpg')!.width).toBe(720);
  await see(PanelLoginView);
});
