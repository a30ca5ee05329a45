/** What a server would tell of paradise island, for previews, tests and the bench. */
import { random } from '../../art/drawing';
import { tell } from '../Common';
import { views } from '../Core/View/UIManager';
import { clock, Point, pointer } from '../engine';
import { BossEvent } from '../Modules/Boss/BossEvent';
import { banquets } from '../Modules/Boss/BossManager';
import { BanquetType } from '../Modules/Boss/enums';
import { Global } from '../Modules/Common/Global';
import type { Spot } from '../Modules/ParadiseLand/ParadiseMapData';
import { SceneParadiseLand } from '../Modules/ParadiseLand/View/SceneParadiseLand';
import { admit, guest, ownRole, tellChances, tellTeam } from './bossBanquet';
import { pass, see } from './play';

const berths = [
  { x: 1120, y: 1850 },
  { x: 1720, y: 1960 },
  { x: 900, y: 1340 },
  { x: 900, y: 2300 },
  { x: 1900, y: 1300 },
  { x: 380, y: 1440 },
  { x: 1250, y: 2600 },
];

/** One for each model of ship; the first is the player's teammate. */
export const sailors = () =>
  berths.map((pos, n) => guest(n, { pos, boat_id: (n + 4) % 7, beauty_id: n % 2 ? 0 : 1 + (n % 5) }));

/** The player lies at `pos`. Of the four restaurants the last two open in 30 and 90 seconds. */
export async function putToSea(pos: Spot = { x: 1440, y: 1800 }, boat_id = 1) {
  const [me, others] = [ownRole({ pos, boat_id, beauty_id: 4, title_id: 2 }), sailors()];
  admit(501, [me, ...others]);
  tellTeam(me, others[0]);
  for (const [point, wait] of [0, 0, 30, 90].entries()) {
    const id = 501_000 + point;
    banquets().collectDic.set(id, { id, refresh_time: Global.GetServerTime() + wait });
  }
  views().openView(SceneParadiseLand, null, false);
  const scene = await see(SceneParadiseLand);
  tellChances(BanquetType.paradiseLand, 1);
  await pass(0.2);
  return scene;
}

export const tellMove = (roleId: number, pos: Spot, act = 0) =>
  tell(BossEvent.BossEvent_BanquetRoleMove, [roleId, pos, act]);

/** The others sail from berth to berth for as long as the scene shows. */
export function cruise(scene: SceneParadiseLand) {
  const next = random('cruise');
  const setCourses = () => {
    if (!scene.IsActive()) return clock.stopAll(scene.fleet);
    for (const [id, ship] of scene.fleet.roleDic) {
      if (!ship.isShowWave) tellMove(id, berths[Math.floor(next() * berths.length)]);
    }
  };
  clock.every(1000, scene.fleet, setCourses);
  setCourses();
}

/** A finger on a point of the map. */
export function touchMap(scene: SceneParadiseLand, x: number, y: number) {
  const at = scene.landNode.toStage(new Point(x, y));
  pointer.down(at.x, at.y);
  pointer.up(at.x, at.y);
}
