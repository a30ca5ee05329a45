/** The part of the measurement that runs in the browser: a returning player enters the city. */
import { MemoryDoor } from '../server/door';
import { GameServer } from '../server/GameServer';
import * as game from '../src/game';
import { GameMain } from '../src/Modules/Common/GameMain';
import { PanelLoginView } from '../src/Modules/Login/View/PanelLoginView';
import { SceneMain } from '../src/Modules/MainUI/View/SceneMain';

/**
 * Starts the game with its module already at hand, sets up a server in the same page, then enters
 * with a test account and returns the milliseconds until the main scene is displayed. Conditions
 * are checked once per animation frame.
 */
async function until(isSo: () => unknown) {
  while (!isSo()) await new Promise(requestAnimationFrame);
}

Object.assign(window, {
  async enterCity() {
    new GameMain(Promise.resolve(game));
    await until(() => PanelLoginView.Instance?.displayed);
    new MemoryDoor(new GameServer());
    const login = PanelLoginView.Instance!;
    login.userAcc = 'test';
    // Starting the game and waiting for the login screen stay out of the time.
    const began = performance.now();
    login.OnBtnEnter();
    await until(() => SceneMain.instance?.displayed);
    return performance.now() - began;
  },
});
