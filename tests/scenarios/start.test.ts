import { expect, test } from 'vitest';
import { GameMain } from '../../src/Modules/Common/GameMain';
import { startGame, texts, until } from '../game';

test('the game starts with its own files', async () => {
  await startGame();
  await until(() => texts().includes('等待登录'));
  expect(GameMain.bgImg!.texture!.width).toBe(720);
});
