import { randomBytes, scryptSync } from 'node:crypto';
import type { Locksmith } from '../Locksmith';

const lockOf = (secret: string, salt: string) => `${salt}:${scryptSync(secret, salt, 16).toString('base64')}`;

export const hashedLocks: Locksmith = {
  lock: secret => lockOf(secret, randomBytes(12).toString('base64')),
  opens: (lock, secret) => lock === lockOf(secret, lock.split(':')[0]),
};
