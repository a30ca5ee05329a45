import { EquipTip } from './parts/pieces';

export default <EquipTip compares />;
