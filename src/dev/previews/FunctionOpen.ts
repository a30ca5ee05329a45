import { FunctionOpenView } from '../../Modules/FunctionOpen/FunctionOpenView';
import { UpSystemBtnsView } from '../../Modules/UIUpPanel/View/UpSystemBtnsView';
import { previews, see, touch } from '../preview';

async function openPreview() {
  await touch((await see(UpSystemBtnsView)).openBtn);
  await see(FunctionOpenView);
}

export default previews({
  entry: () => see(UpSystemBtnsView),
  presents: {
    before({ role }) {
      role.base.level = 9;
      for (const id of [1, 3]) role.did(`featurePresent:${id}`);
    },
    show: openPreview,
  },
});
