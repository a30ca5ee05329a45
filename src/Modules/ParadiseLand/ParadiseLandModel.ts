/** The island has no messages of its own: its banquets run through those of the boss. */
export class ParadiseLandModel {}
