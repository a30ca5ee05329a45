import { getInstance } from '../../Common';
import { LoginManager } from './LoginManager';

/** Panels for developers open only where the start-up settings switch the log on. */
export const isForDevelopers = () => !!getInstance(LoginManager).GameDefine?.isShowLog;
