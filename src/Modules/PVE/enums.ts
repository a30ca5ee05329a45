/** `stageType` of a stage. Only fights earn stars. */
export enum StageType {
  Fight = 1,
  Story = 2,
  Comic = 3,
}

/** The `error` of an entry that is none; anything higher is a row of `LangTxt`. */
export enum StageEntry {
  Fight = 0,
  Story = 1,
}

/** The one kind of stages that there is, as messages name it. */
export const mainStory = 1;
export const starsPerStage = 3;
export const runsPerBigSweep = 5;

export const energyBottle = 1001006;
export const energyPerBottle = 60;
/** The row of `Common` that holds the energy cap. */
export const energyCapRow = 6;
