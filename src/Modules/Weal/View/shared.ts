import { getInstance } from '../../../Common';
import { WealModel } from '../WealModel';

export const wealModel = () => getInstance(WealModel);
