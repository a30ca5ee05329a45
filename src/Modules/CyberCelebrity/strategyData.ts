import type { strategy, strategy_goal } from '../Config/Tables';

export enum StrategyState {
  Open = 1,
  Claimable = 2,
  /** A goal is claimed, a category activated. */
  Done = 3,
}

export interface StrategyRecord {
  id: number;
  state: StrategyState;
  cur: number;
}

/** A row of the catalogue, with what the server last said of it. */
class CatalogueEntry<Row extends { id: number }> {
  data: StrategyRecord | null = null;

  constructor(readonly cfg: Row) {}

  get id() {
    return this.cfg.id;
  }

  /** Without a record it hasn't been begun. */
  get state() {
    return this.data?.state ?? StrategyState.Open;
  }

  get cur() {
    return this.data?.cur ?? 0;
  }

  get isClaimable() {
    return this.state === StrategyState.Claimable;
  }

  updateData(data: StrategyRecord) {
    if (data.id === this.id) this.data = data;
  }
}

/** A category of goals. */
export class strategyData extends CatalogueEntry<strategy> {}

export class strategyGoalData extends CatalogueEntry<strategy_goal> {}
