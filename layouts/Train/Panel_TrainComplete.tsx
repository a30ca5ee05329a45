import { Result } from './parts/result';

export default <Result figures={3} scale={2} stageY={680} rows={3} />;
