/*
 * Shows renown ranks and the talent tree. Ranks come from the role's prestige, set beforehand,
 * while talents are written straight into the client's manager. That manager is one shared
 * instance, so it has to be filled before the tree opens.
 */
import { getInstance } from '../../Common';
import { set } from '../../engine';
import { GrowSysManager } from '../../Modules/GrowSys/GrowSysManager';
import { PanelRenown } from '../../Modules/GrowSys/View/PanelRenown';
import { PanelRenownBtn } from '../../Modules/GrowSys/View/PanelRenownBtn';
import { PanelRenownUp } from '../../Modules/GrowSys/View/PanelRenownUp';
import { PanelStrengthen } from '../../Modules/GrowSys/View/PanelStrengthen';
import { PanelTalentTreeView } from '../../Modules/GrowSys/View/PanelTalentTreeView';
import type { Visit } from '../entry';
import { previews, see, touch, views } from '../preview';

/**
 * Builds both halves of a preview, so an entry only names its prestige.
 */
const atRank = (prestige: number) => ({
  before: ({ role }: Visit) => set(role.base, { prestige }),
  show: () => views().popView(PanelRenown),
});

/** No server gives talents. */
async function openTalents(name?: string) {
  // The points agree with the levels below: 5 + 2 + 4 + 0 + 1 = 12 spent of 15 leaves 3.
  const growth = set(getInstance(GrowSysManager), { allTalentPoint: 15, curTalentPoint: 3 });
  // Talent ids start at 1, so talent 4 is the one at level 0.
  for (const [i, level] of [5, 2, 4, 0, 1].entries()) growth.setTalentLevel(i + 1, level);
  views().openView(PanelTalentTreeView);
  if (name) await touch(name);
}

export default previews({
  badge: () => see(PanelRenownBtn),
  ranks: atRank(3),
  tooWeak: atRank(6),
  top: atRank(10),
  promoted: () => views().popView(PanelRenownUp),
  guide: () => views().openView(PanelStrengthen),
  noTalents: () => views().openView(PanelTalentTreeView),
  talents: () => openTalents(),
  learning: () => openTalents('生财有道'),
  mastered: () => openTalents('天生嗓门'),
  locked: () => openTalents('星光体质'),
});
