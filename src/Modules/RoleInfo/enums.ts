/** Who shows a profile once it has come. */
export enum EnumShowRoleInfoType {
  /** The profile card opens. */
  Default = 0,
  /** The guild's member card, which is open already. */
  Guild = 1,
}

/** From where a profile is looked at. The server never learns of it. */
export enum EnumInfoType {
  Default = 0,
  /** The island is shared with other servers, whose players can't be befriended. */
  Paradise = 1,
}
