/*
 * Shows the feature presents at level 15, with numbers 1, 2 and 4 already recorded for the role.
 */
import { set } from '../../engine';
import { openFeaturePreview } from '../growSysSteps';
import { previews } from '../preview';

export default previews({
  presents: {
    before({ role }) {
      set(role.base, { level: 15, exp: 0 });
      for (const id of [1, 2, 4]) role.did(`featurePresent:${id}`);
    },
    show: openFeaturePreview,
  },
});
