import { MainButton } from '../kit';
import { Question } from './parts/pieces';

export default (
  <Question title="继续培训" picture="Train/course_1.png">
    <MainButton var="btnContinue" label="继续培训" x={151} y={296} />
  </Question>
);
