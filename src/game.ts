/// <reference types="vite/types/importMeta.d.ts" />
/** Everything behind the start picture. */
import './Project/ButtonExtend';
import { addClasses } from './Common';

addClasses(
  import.meta.glob(
    ['./{Core,Manager,Modules}/**/*.ts', '!./Modules/Net/{generated/**,declarations.ts}', '!./Modules/Config/rows/**'],
    {
      eager: true,
    },
  ),
);

export { UIManager } from './Core/View/UIManager';
export { Initer } from './Modules/Common/Initer';
export { FriendManager } from './Modules/Friend/FriendManager';
export { SDKManager } from './Modules/GameSDK/SDKManager';
export { fetchAhead, LoginLoadingView } from './Modules/Login/View/LoginLoadingView';
export { LogView } from './Modules/Login/View/LogView';
