/** Everything behind the start picture. */
import './wiring/ButtonExtend';
import './wiring';

export { UIManager } from './Core/View/UIManager';
export { Initer } from './Modules/Common/start/Initer';
export { FriendManager } from './Modules/Friend/FriendManager';
export { SDKManager } from './Modules/GameSDK/SDKManager';
export { fetchAhead, LoginLoadingView } from './Modules/Login/View/LoginLoadingView';
export { LogView } from './Modules/Login/View/LogView';
