/*
 * Lists titles under three tabs, with a dot for a tab and for a row. A row of titleList shows the
 * title's picture, a short inner list of attributes and, at its right end, the action or the note
 * that fits its state. The glitter behind the page pulses between alpha 0.3 and 1.
 */
import {
  Box,
  DarkCard,
  GoldText,
  Image,
  LightNote,
  LightText,
  List,
  living,
  Page,
  PillTabs,
  RedDot,
  Rows,
  Skeleton,
  SmallButton,
  swing,
} from '../kit';

/**
 * Three buttons stand at this one place, and txt_getway covers it as well. All start visible, so
 * the code that fills a row must leave just one showing; the row's red dot sits on the button's
 * upper right corner.
 */
const button = { x: 494, y: 38, width: 132, height: 60 };

/**
 * attrList is exactly three lines high: 3 * 30 + 2 * 2 = 94. The tab dots step by 218, close to a
 * tab's 648 / 3 = 216, so a change in the number of tabs needs a new step.
 */
export default (
  <Page
    title="称号"
    back="btn_close"
    backdrop="res/Image/GrowSys/hall.jpg"
    animations={[living('living', swing(1, 'alpha', 0.3, 1, 5))]}
  >
    <Image skin="GrowSys/glitter.png" compId={1} x={110} y={100} width={300} height={300} />
    <Skeleton url="res/DragonBones/GrowSys/presenter.sk" x={524} y={752} />
    <DarkCard x={16} y={430} width={688} height={732}>
      <PillTabs var="tab_nav" x={20} y={18} width={648} height={58} labelSize={26} />
      <Box var="box_redPoint" x={208} y={10} mouseEnabled={false}>
        {[0, 1, 2].map(tab => (
          <RedDot name={`img_redPoint${tab}`} x={tab * 218} />
        ))}
      </Box>
      <Rows var="titleList" x={20} y={90} width={648} height={626} spaceY={8}>
        <Box width={648} height={146}>
          <Image skin="GrowSys/plaque.png" width={648} height={146} />
          <Image name="img_flag" skin="GrowSys/plaqueWorn.png" width={648} height={146} />
          <Image name="img_title" x={20} y={32} width={274} height={80} />
          <List name="attrList" x={318} y={26} width={160} height={94} repeatX={1} spaceY={2} mouseEnabled={false}>
            <Box width={160} height={30}>
              <LightText name="txt_attrName" width={60} height={30} valign="middle" />
              <GoldText name="txt_attrValue" x={62} width={98} height={30} valign="middle" />
            </Box>
          </List>
          <SmallButton name="btn_active" tone="gold" label="激活" {...button} />
          <SmallButton name="btn_use" label="佩戴" {...button} />
          <SmallButton name="btn_unUse" tone="sky" label="卸下" {...button} />
          <RedDot name="img_redPoint" x={606} y={30} />
          <LightNote
            name="txt_getway"
            x={486}
            y={20}
            width={148}
            height={106}
            align="center"
            valign="middle"
            wordWrap
          />
          <LightNote name="txt_leftTime" x={480} y={106} width={160} align="center" />
        </Box>
      </Rows>
    </DarkCard>
  </Page>
);
