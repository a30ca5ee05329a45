/*
 * Puts a boat to sea at chosen points and shows it at rest, sailing or arrived. `putToSea`
 * resolves to the scene, through which the later steps steer and fold the boss list. One voyage
 * serves two entries, caught after 2.3 and after 7 seconds.
 */
import { anchors, moorings } from '../../../art/pictures/ParadiseLand/chart';
import { items } from '../../../tables/make';
import { putToSea, sailors, tellMove, touchMap } from '../paradiseLand';
import { previews, touch } from '../preview';

/** South of an island, with the list of bosses out of the way. */
const offIsland = (n: number, boat: number) => async () => {
  // For an anchor at (1000, 800) the boat starts at (1040, 980); y grows downwards.
  const scene = await putToSea({ x: anchors[n].x + 40, y: anchors[n].y + 180 }, boat);
  await touch(scene.btn_bossFold);
};

/** Another island lies in the way. */
async function sailToResort() {
  const scene = await putToSea({ x: 1500, y: 1760 }, 3);
  tellMove(sailors()[2].role_id, { x: 700, y: 1300 });
  tellMove(sailors()[3].role_id, { x: 920, y: 1700 });
  // The wanted row is scrolled to before it is touched, and folding comes last because the touch
  // needs the open list.
  scene.bossList.scrollTo(3);
  await touch(/^云顶俱乐部/, scene.bossList);
  await touch(scene.btn_bossFold);
}

export default previews({
  arrival: { before: ({ role }) => role.give(items(1001007, 2)), show: () => putToSea() },
  underWay: { show: sailToResort, after: 2.3 },
  atTheBoss: { show: sailToResort, after: 7 },
  dining: {
    async show() {
      const scene = await putToSea({ x: 1500, y: 1860 }, 0);
      touchMap(scene, moorings[0].x - 100, moorings[0].y);
      await touch(scene.btn_bossFold);
    },
    after: 4,
  },
  restingBoss: offIsland(1, 5),
  volcano: offIsland(2, 6),
  coral: offIsland(3, 4),
  moon: offIsland(5, 2),
  edgeOfTheSea: () => putToSea({ x: 300, y: 500 }),
});
