/*
 * Fills the present window with a list of friends, whose row template carries an online state and
 * a give button, plus a notice placed over the same area.
 */
import { Nobody, PersonRow } from '../Friend/parts/rows';
import { LightText, Rows, SmallButton } from '../kit';
import { PresentWindow } from './parts/presents';

/**
 * The list ends at 276 + 634 = 910, exactly where the window's room for children ends.
 */
export default (
  <PresentWindow title="赠送至尊VIP" headline="res/Image/Vip/giveWords.png" text="得夏日时装，7天后返还钻石">
    <Rows var="sendList" y={276} width={640} height={634} spaceY={6}>
      <PersonRow>
        <LightText var="textOnlineState" x={384} y={44} width={90} align="center" fontSize={22} />
        <SmallButton var="btnAdd" tone="gold" label="赠送" x={486} y={29} width={136} height={62} />
      </PersonRow>
    </Rows>
    <Nobody var="nobody" picture="Friend/twoCups.png" text="好友们都不在线，晚点再来吧" y={420} />
  </PresentWindow>
);
