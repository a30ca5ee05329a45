export enum BanquetType {
  normal = 1,
  city = 2,
  guild = 3,
  person = 4,
  paradiseLand = 5,
  talentFight = 6,
}

export enum BanquetState {
  idle = 0,
  /** In a hall, or on the island's sea. */
  banquet = 1,
  fight = 2,
}

/** Who says a line of the table `BossSpeak`, and to whom. */
export enum SpeakType {
  boss = 1,
  roleToBoss = 2,
  roleToRole = 3,
}
