import { Failure } from '../kit/orders';

export default <Failure title="res/Image/Order/ddsb.png" advice="没能按时交货，提升实力后再来接单吧" />;
