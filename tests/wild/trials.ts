/** What must hold on a good line, whatever has happened before. */
import { views } from '../../src/Core/View/UIManager';
import { textOf } from '../../src/dev/play';
import { Exhibition } from '../../src/dev/preview/exhibit';
import { pointer, stage, TextInput } from '../../src/engine';
import { Global } from '../../src/Modules/Common/Global';
import { MainUiManager } from '../../src/Modules/MainUI/MainUiManager';
import { redPoints } from '../../src/Modules/MainUI/redPoints';
import { net } from '../../src/Modules/Net/NetManager';
import { PanelTalentPreBattle } from '../../src/Modules/TalentFight/View/PanelTalentPreBattle';
import { PanelTitlePreBattle } from '../../src/Modules/Title/View/PanelTitlePreBattle';
import { upperPanel } from '../../src/Modules/UIUpPanel/UIUpperPanelManager';
import { guarded, log, note, state } from './diary';
import { pathOf, placeOf, screenOf, targets, visible, visibleTexts } from './eyes';
import { fill, logIn, touch } from './hands';
import { frames, loginView, mendLine, ownRole } from './world';

function noteDeadEnd(where: string, what: string) {
  note('dead end', where, `${what}. It shows: ${visibleTexts().slice(-8).join(' | ').slice(0, 160)}`);
}

async function calmDown() {
  mendLine();
  await frames(200, 200);
}

/** The sample role comes in. */
export async function enter() {
  await calmDown();
  const view = loginView();
  if (!view || view.AccountView.visible || !targets().some(one => one.node === view.btn_enter)) return;
  guarded(() => view.OnSelectServer(1));
  await logIn('test');
  const isIn = () => state.inGame && Global.role_id && !loginView() && targets().length;
  for (let second = 0; second < 60 && !isIn(); second++) await frames(30);
  if (!isIn()) noteDeadEnd('the login', '"test" is not in the game after a minute on a good line');
}

/** The buttons of the HUD whose red point doesn't say what their feature does. */
function wrongRedPoints(): string[] {
  const { UpBtnsUI, BottomBtnsUI } = upperPanel();
  if (!ownRole() || !UpBtnsUI || !BottomBtnsUI) return [];
  const { _leftUpBtns, _rightUpBtns, _rightMidBtns, _rightMid2Btns } = UpBtnsUI;
  return [BottomBtnsUI._btnItems, _leftUpBtns, _rightUpBtns, _rightMidBtns, _rightMid2Btns]
    .flat()
    .filter(button => button.IsShow())
    .filter(({ BtnType, rootNode }) => {
      const waits = MainUiManager.isOpen(null, BtnType) && !!redPoints[BtnType]?.();
      return rootNode.findChild('imgRedPoint').visible !== waits;
    })
    .map(({ BtnType }) => BtnType);
}

/** Some come and go with the minute, so they are looked at twice. */
async function compareRedPoints() {
  const before = wrongRedPoints();
  if (!before.length) return;
  await calmDown();
  for (const icon of wrongRedPoints()) {
    if (before.includes(icon))
      note('red point', icon, `the red point of ${icon} has been wrong for over half a minute`);
  }
}

/** The game is linked and knows the role as the server does, unless it tells the player otherwise. */
export async function compare() {
  await calmDown();
  const role = ownRole();
  if (!role || targets().some(one => /Alert/.test(one.screen))) return;
  if (!net().IsConnectActive()) return noteDeadEnd('no link', "the link is gone and the player isn't told");
  const players = () => [Global, role.base].map(({ role_name, level }) => `${role_name} ${level}`);
  // A new level may just be on its way.
  if (new Set(players()).size > 1) await frames(30);
  const [here, there] = players();
  if (here !== there) note('state', 'level or name', `the game has ${here}, the server ${there}`);
  else await compareRedPoints();
}

/** Sees a screen to its end, as a quiz or a fight: stays as long as it goes on by itself. */
export async function linger(screen: string) {
  const words = () => visible().flatMap(node => (screenOf(node) === screen ? textOf(node).replace(/\d+/g, '') : []));
  const read = new Set<string>();
  for (let quarter = 0, idle = 0; quarter < 60 && idle < 3; quarter++, idle++) {
    await frames(30, 500);
    const now = words();
    if (!now.length) return;
    if (!read.has(now.join())) idle = 0;
    read.add(now.join());
  }
}

const grid = Array.from({ length: 12 }, (_, i) => ({ x: 120 + (i % 3) * 240, y: 160 + Math.floor(i / 3) * 320 }));

/** Only previews open these, and nothing would end them. */
const stills = [Exhibition, PanelTalentPreBattle, PanelTitlePreBattle];

/** With patience, some tap leads away from here. */
export async function findWayOut(): Promise<boolean> {
  mendLine();
  state.key = '(looking for a way out)';
  const place = placeOf(targets());
  const hasLeft = () => placeOf(targets()) !== place;
  for (const screen of stills) views().closeView2(screen);
  const read = new Set<string>();
  for (let round = 0, idle = 0; round < 100 && idle < 3; round++, idle++) {
    for (const { node } of targets()) if (node instanceof TextInput) fill(node, `路人${log.length % 1000}`);
    for (const spot of [...targets(), ...grid]) {
      await touch(spot);
      await frames(12);
      if (hasLeft()) return true;
    }
    // Fights and films end by themselves; a story goes on as long as new words come.
    for (let wait = 0; wait < 20; wait++) {
      await frames(25, 200);
      if (hasLeft()) return true;
    }
    const words = visibleTexts().join().replace(/\d+/g, '');
    if (!read.has(words)) idle = 0;
    read.add(words);
  }
  const cover = pathOf(pointer.hit(stage.width / 2, stage.height / 2));
  const what = place ? `no tap leads out of ${place}` : `nothing takes taps; on top lies ${cover}`;
  noteDeadEnd(place || cover, `${what}, for five minutes on a good line`);
  return false;
}
