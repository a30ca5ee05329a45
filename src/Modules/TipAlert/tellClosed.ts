import { Tips } from './Tips';

/** For a tap that would ask the server for something that it doesn't offer. */
export const tellClosed = () => Tips.ShowTip('功能暂未开放');
