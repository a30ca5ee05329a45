import { randomBytes, scryptSync } from 'node:crypto';
import type { Locksmith } from '../Locksmith';

/** Nobody else is served meanwhile, and four digits are soon tried out at any cost. Older locks name none. */
const cost = '256';

const lockOf = (secret: string, salt: string, cost?: string) => {
  const hash = scryptSync(secret, salt, 16, cost ? { cost: Number(cost) } : {}).toString('base64');
  return [salt, hash, ...(cost ? [cost] : [])].join(':');
};

export const hashedLocks: Locksmith = {
  lock: secret => lockOf(secret, randomBytes(12).toString('base64'), cost),
  opens(lock, secret) {
    const [salt, , cost] = lock.split(':');
    return lock === lockOf(secret, salt, cost);
  },
};
