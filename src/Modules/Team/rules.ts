export const teamSize = 2;

/** Seconds to answer an invitation, and a ready check. */
export const invitationTime = 30;
export const checkTime = 10;
