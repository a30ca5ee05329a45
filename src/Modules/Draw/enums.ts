/**
 * Tells draws and previews which pool is meant; previews start with `All`.
 */
export enum Pool {
  All = 0,
  Recruit = 1,
  Headhunt = 2,
}
