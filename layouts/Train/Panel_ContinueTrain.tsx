import { MainButton } from '../kit';
import { Question } from './parts/pieces';

export default (
  <Question title="继续交往" picture="Train/course_1.png">
    <MainButton var="btnContinue" label="继续交往" x={151} y={296} />
  </Question>
);
