import type { goods } from './Tables';

/** What items have in common with their row of the goods table, whose fields are copied onto them. */
// biome-ignore lint/suspicious/noUnsafeDeclarationMerging: the copying sets them
export class Cfggoods {}
export interface Cfggoods extends goods {}
