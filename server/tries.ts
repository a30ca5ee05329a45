/** What a player may do so often a day, and more often for a price. Tries that were bought hold until they are used. */
import type { Counts, Deed } from './deeds';
import type { Role } from './Role';

declare module './Role' {
  interface Role {
    /** Bought, and not used yet: by the deed that uses one up. */
    boughtTries: Counts;
  }
}

/** `free`: those of each day, which are used up first. */
export const triesLeft = (role: Role, deed: Deed, free: number) =>
  Math.max(0, free - role.today(deed)) + (role.boughtTries[deed] ?? 0);

export function addTry(role: Role, deed: Deed) {
  role.boughtTries[deed] = (role.boughtTries[deed] ?? 0) + 1;
}

export function useTry(role: Role, deed: Deed, free: number) {
  if (role.today(deed) >= free) role.boughtTries[deed] = Math.max(0, (role.boughtTries[deed] ?? 0) - 1);
  role.did(deed);
}
