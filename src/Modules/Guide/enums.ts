/** Keys of what the server keeps for the client, beside the numbers of the tutorials. */
export enum GuideState {
  FirstGame = 1,
  openProduct = 2,
  buildCompany = 3, // the company has a name
  StaffIllustration = 100,
  opera = 1000000, // and the number of a story that has been seen
}

/** The moments of a stage at which a tutorial may begin. */
export enum GuideFightStep {
  Story = 1,
  ChooseCard = 2,
  Calc = 3,
  Win = 4,
  Lost = 5,
  Prepare = 6,
  FightPanel = 7,
}
