import { MainButton } from '../kit';
import { Question } from './parts/pieces';

export default (
  <Question title="提前结束" picture="Train/hourglass.png">
    <MainButton var="btnConfirm" label="确定" x={151} y={296} />
  </Question>
);
