import { MainButton } from '../kit';
import { Question } from './parts/pieces';

export default (
  <Question title="终止交往" picture="Train/hourglass.png">
    <MainButton var="btnConfirm" label="确定" x={151} y={296} />
  </Question>
);
