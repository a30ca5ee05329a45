import type { WishState } from '../enums';

/** A skill, with the state of the wish that teaches it. */
export class SkillShowInfo {
  constructor(
    readonly skillID: number,
    readonly lockState: WishState,
  ) {}
}
