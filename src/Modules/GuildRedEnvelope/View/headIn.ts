import type { Sprite } from '../../../engine';
import { PlayerHeadItem } from './PlayerHeadItem';

/** Puts a head into the "headBox" of a node. */
export const headIn = (node: Sprite): PlayerHeadItem => node.findChild('headBox').addChild(new PlayerHeadItem());
