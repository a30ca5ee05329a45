import { bus, tell } from '../Common';
import { CommonEnum } from '../Modules/Common/CommonEnum';
import { GoodsType } from '../Modules/Common/enums';
import { EnumOrderAnimType } from '../Modules/Order/enums';
import { EventGetCoinFx } from '../Modules/Order/events';
import type { OrderSceneAnim } from '../Modules/Order/View/OrderSceneAnim';

/** Shows the office's effects whenever a monster falls, which the game itself never does; until the scene is hidden. */
export function showFalls(scene: OrderSceneAnim) {
  bus().on(CommonEnum.EventKey_PdOrderFinish, scene, ({ awards }) => {
    scene.RootNode.findChild('ProductNode').visible = false;
    scene.ShowAnimFx(EnumOrderAnimType.EndCoinFlyFx);
    scene.ShowAnimFx(EnumOrderAnimType.EndWordShowFx);
    scene.ShowAwardFloatCoins(12);
    tell(EventGetCoinFx, [awards.find(({ id }) => id === GoodsType.Gold)?.count ?? 0]);
  });
}
