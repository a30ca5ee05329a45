/** Turns what a player keeps secret into a lock, which may be stored. */
export interface Locksmith {
  lock(secret: string): string;
  opens(lock: string, secret: string): boolean;
}

/** For a server that is never written down, and may run in a browser. */
export const plainLocks: Locksmith = { lock: secret => secret, opens: (lock, secret) => lock === secret };
