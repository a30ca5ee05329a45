/** Turns a player's secret, such as a password, into a lock, which may be stored. */
export interface Locksmith {
  lock(secret: string): string;
  opens(lock: string, secret: string): boolean;
}

/** For a server whose state is never saved, and which may run in a browser. */
export const plainLocks: Locksmith = { lock: secret => secret, opens: (lock, secret) => lock === secret };
