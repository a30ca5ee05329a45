import type { p_party } from '../Net/Proto';

/** An entry in the list of the activity centre. */
export class ActCenterItemData {
  constructor(
    public activity: p_party,
    public selected = false,
  ) {}
}
