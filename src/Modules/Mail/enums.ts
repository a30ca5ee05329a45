/** `has_read` of a letter. The mailbox lists them in this order. */
export enum LetterState {
  Unread = 0,
  Read = 1,
  /** Read, and its attachments taken. */
  Claimed = 2,
}

export enum MailChange {
  Add = 1,
  Delete = 2,
  /** As read, or as claimed when it has attachments. */
  Mark = 3,
}
