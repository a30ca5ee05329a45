/** The `index` by which requests and replies name a list of people. */
export enum FriendList {
  Friends = 1,
  Applicants = 2,
  Blocked = 3,
  Recommended = 4,
  Found = 5,
}

/** What has become of an application. */
export enum ApplyResult {
  Sent = 1,
  Befriended = 2,
}

/** In place of one applicant's id. */
export const everyApplicant = 0;

/** The row of `global` that says how many friends one can have. */
export const friendCapRow = 16;
