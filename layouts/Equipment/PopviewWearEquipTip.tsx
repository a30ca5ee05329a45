import { EquipTip } from '../kit/equipment';

export default <EquipTip compares={false} />;
