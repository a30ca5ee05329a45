import { commonValue } from '../Config/commonValue';
import { rowsOf } from '../Config/rowsOf';
import type { checkpoint } from '../Config/Tables';
import { energyCapRow, StageType } from './enums';

// What the tables say of stages, whoever plays them.

export const stageRow = (id: number) => rowsOf('checkpoint').find(row => row.id === id) ?? null;

export const stageAt = (chapter: number, index: number) =>
  rowsOf('checkpoint').find(row => row.chapter === chapter && row.index === index) ?? null;

/** Null after the last stage of the last chapter. */
export const stageAfter = ({ chapter, index }: checkpoint) => stageAt(chapter, index + 1) ?? stageAt(chapter + 1, 1);

export const chapterRow = (id: number) => rowsOf('chapter').find(row => row.id === id) ?? null;

export const isFight = (row: checkpoint) => row.stageType === StageType.Fight;

export const energyCap = () => Number.parseInt(commonValue(energyCapRow) ?? '', 10);
