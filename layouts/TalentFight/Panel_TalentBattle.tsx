import { BattlePage } from '../kit/battle';

export default <BattlePage />;
