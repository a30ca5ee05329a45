import { login } from './LoginManager';

/** Panels for developers open only where the start-up settings switch the log on. */
export const isForDevelopers = () => !!login().GameDefine?.isShowLog;
