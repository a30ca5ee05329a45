import { Result } from './parts/result';

export default <Result figures={1} scale={2.8} stageY={820} rows={1} />;
