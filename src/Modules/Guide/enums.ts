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

/** What features report; a trigger row names the value that it waits for under the same code. */
export enum GuideTriggerType {
  Special = 'sp',
  LevelUp = 'lv',
  FinishTask = 'ft',
  StartTask = 'st',
  OperaEnd = 'op',
  ComicEnd = 'cm',
  NewspaperEnd = 'ne',
  GetItemEnd = 'gie',
  GetNewCard = 'nc',
}

/** What a step does with its `panel`. */
export enum OpenType {
  OpenView = 1,
  PopView = 2,
  CloseOthers = 3,
  JoinScene = 4,
}
