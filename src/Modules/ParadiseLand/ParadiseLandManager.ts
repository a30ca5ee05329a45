/** The island keeps no state of its own. */
export class ParadiseLandManager {}
