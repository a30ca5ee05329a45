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

export { Initer } from './Modules/Common/Initer';
export { fetchAhead } from './Modules/Login/View/LoginLoadingView';
