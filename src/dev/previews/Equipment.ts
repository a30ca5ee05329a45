import { icons } from '../../Modules/Common/icons';
import { previews, touchIcon } from '../preview';

const openScreen = () => touchIcon(icons.Icon_EquipMain);

export default previews({
  worn: openScreen,
});
