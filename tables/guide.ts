import type { Rows } from '../src/Modules/Config/Tables';

/** Lessons, in the words of `lessons/writing.ts`. Of two that answer to the same event, the first begins. */
export const Guide: Rows<'Guide'> = [];
