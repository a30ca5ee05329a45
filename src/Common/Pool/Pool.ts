import { ObjectPool } from '../../engine';

/** Spare objects by the name of their pool. Whoever takes one sets it up anew. */
export class Pool extends ObjectPool {}
