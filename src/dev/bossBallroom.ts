/** An evening at a banquet as a server might tell it, for previews and tests. */

import { getInstance } from '../Common';
import { views } from '../Core/View/UIManager';
import { set } from '../engine';
import { banquets } from '../Modules/Boss/BossManager';
import { NewBossModel } from '../Modules/Boss/NewBossModel';
import { PanelBanquetEnterView } from '../Modules/Boss/View/PanelBanquetEnterView';
import { PanelBossSelectView } from '../Modules/Boss/View/PanelBossSelectView';
import { admit, guest, ownRole, tellTeam } from './bossBanquet';
import { playFight, seats } from './bossFight';
import { see } from './play';

/** The player comes with a soul mate to a well-filled hall. Whoever is walked up to begins a fight with them. */
export function admitToHall(banquetId = 101) {
  const me = ownRole({ beauty_id: 4, title_id: 2 });
  const guests = Array.from({ length: 9 }, (_, n) => guest(n, { beauty_id: n % 3 ? 0 : 1 + (n % 5) }));
  admit(banquetId, [me, ...guests]);
  tellTeam(guests[0], me);
  set(banquets(), { smId: me.beauty_id, carId: 13 });
  getInstance(NewBossModel).enterBossTos = bossId => void playFight({ banquetId, bossId, victim: seats.me });
}

export function arrive() {
  views().popView(PanelBanquetEnterView);
  return see(PanelBanquetEnterView);
}

export function openHall() {
  views().openView(PanelBossSelectView);
  return see(PanelBossSelectView);
}
