/*
 * Shows the strategies in different states by feeding them rows of id, state and progress. Except
 * for the icon scene, each one feeds its rows first, then opens the page and touches one category.
 */
import { tables } from '../../../tables';
import { StrategyState } from '../../Modules/CyberCelebrity/strategyData';
import { feedStrategies, openStrategies, reachStrategies } from '../cyberCelebritySteps';
import { previews, touch } from '../preview';

const { Open, Claimable, Done } = StrategyState;

/**
 * Marks each goal of the type as done, with its full need as progress, and then feeds the type
 * itself with the given state. Its progress is the number of its goals.
 */
function complete(type: number, state: StrategyState) {
  const goals = tables.strategy_goal.filter(goal => goal.type === type);
  for (const { id, need } of goals) feedStrategies([id, Done, need]);
  feedStrategies([type, state, goals.length]);
}

const visit = (category: number, feed?: () => void) => ({
  before: reachStrategies,
  async show() {
    feed?.();
    const { btnList } = await openStrategies();
    // Table positions are one below the category, so this scrolls to the row before the wanted
    // one: category 7 is at position 6, and the list goes to 5.
    btnList.scrollTo(category - 2);
    await touch(tables.strategy[category - 1].name, btnList);
  },
});

export default previews({
  icon: { before: reachStrategies, show: () => complete(7, Claimable) },
  empty: visit(1),
  underWay: visit(2, () =>
    feedStrategies(
      [2, Open, 2],
      [201, Done, 10],
      [202, Claimable, 5],
      [203, Open, 12],
      [204, Open, 3],
      [701, Claimable, 2],
    ),
  ),
  complete: visit(4, () => complete(4, Claimable)),
  active: visit(7, () => complete(7, Done)),
});
