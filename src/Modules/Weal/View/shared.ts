import { getInstance } from '../../../Common';
import { WealManager } from '../WealManager';
import { WealModel } from '../WealModel';

export const weal = () => getInstance(WealManager);
export const wealModel = () => getInstance(WealModel);
