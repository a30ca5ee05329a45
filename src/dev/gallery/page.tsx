/** A full screen with rows of awards, and the dark cards with the light colours that they are for. */
import {
  AwardRow,
  Card,
  DarkCard,
  DarkPaper,
  DarkRow,
  LightNote,
  LightText,
  Page,
  type PageHud,
  Popup,
  pageEdge,
  Section,
  SmallButton,
} from '../../../layouts/kit';
import { type Box, createNode } from '../../engine';
import { CommonEnum } from '../../Modules/Common/CommonEnum';
import type { AwardRow as Awards } from '../../Modules/Package/View/AwardRow';
import { withItems } from './items';

/**
 * Describes the screen without creating it. The var names of the award rows are the fields through
 * which samplePage fills them, so a name changed here must be changed there too. The rows carry no
 * awards of their own, and hud is handed on to the page as it comes.
 */
const layout = (hud: PageHud) => (
  <Page title="七日目标" back="btnBack" help="btnHelp" hud={hud} backdrop="res/Image/Opera/rooftop.jpg">
    <Card x={30} y={pageEdge.belowRole} width={660} height={350}>
      <Section x={24} y={16} text="今日奖励" />
      <AwardRow var="named" x={24} y={62} width={612} space={44} align="center" showNames />
      <AwardRow var="many" x={24} y={224} width={612} />
    </Card>
    <DarkCard x={30} y={556} width={660} height={110}>
      {[0, 1, 2, 3, 4, 5, 6].map(color => (
        <LightText x={30 + color * 88} y={22} text="品质" bold color={CommonEnum.getColorStr(color)} />
      ))}
      <LightNote x={30} y={62} text="浅色的文字放在深色的卡片上" />
    </DarkCard>
    <Popup dark title="深色弹窗" y={730} width={660} height={400} close="btnClose">
      <DarkPaper y={10} width={612} height={290}>
        <DarkRow x={14} y={14} width={584} height={124}>
          <AwardRow var="claimed" x={16} y={14} width={400} cellSize={96} />
          <SmallButton x={436} y={34} tone="grey" label="已领取" />
        </DarkRow>
        <DarkCard kind="card_dusk_on" x={14} y={152} width={584} height={124}>
          <AwardRow var="waiting" x={16} y={14} width={400} cellSize={96} />
          <SmallButton x={436} y={34} tone="gold" label="领取" />
        </DarkCard>
      </DarkPaper>
    </Popup>
  </Page>
);

/**
 * Triples of a kind, an id and a count. The count is 3 * i + 1, so the seven awards run 1, 4, 7
 * and so on up to 19, which shows numbers of one and two digits.
 */
const awards = [1001002, 1010001, 1051001, 1001001, 1002013, 1002501, 1032011].map((id, i) => [1010, id, 3 * i + 1]);

/**
 * Creates the screen and then fills its rows, and leaves it to the caller to add it to a page.
 * Call it once the needs of item cells are loaded, as showPage does through withItems.
 */
export function samplePage(hud: PageHud): Box {
  // The type argument only asserts that these four fields exist; nothing checks it against the
  // layout when the code runs.
  const screen = createNode<Box & Record<'named' | 'many' | 'claimed' | 'waiting', Awards>>(layout(hud));
  screen.named.show(awards.slice(0, 4));
  screen.many.show(awards);
  screen.claimed.show(awards.slice(0, 3), { claimed: true });
  // Takes the fourth to sixth award, so no award of the claimed row comes up again here. The
  // seventh is seen only in the row named many.
  screen.waiting.show(awards.slice(3, 6));
  return screen;
}

export const showPage = (page: Box) => withItems(() => page.addChild(samplePage('none')));
