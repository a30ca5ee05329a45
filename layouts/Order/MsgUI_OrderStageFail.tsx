import { Failure } from '../kit/orders';

export default <Failure title="res/Image/Order/yfsb.png" advice="时间到了，给员工升升级再来研发吧" />;
