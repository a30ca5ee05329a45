/*
 * Shows a window of attribute lists in three headed sections that scroll together. The sections
 * table drives it: Section turns an entry into a box with a heading, a list and a column of icons.
 */
import { Alcove, Box, GoldText, Image, LightText, List, Mask, Panel, Piece, View, Window } from '../kit';

/**
 * Picture numbers, top to bottom; the first two sections share them, so a change here shows in
 * both.
 */
const skills = [1, 2, 3, 4, 5, 6];
const sections: [heading: string, icons: number[]][] = [
  ['基础属性', skills],
  ['资质', skills],
  ['特殊属性', [7]],
];

/**
 * Called by map as a plain function, so the index names the boxes attr1 to attr3, and reordering
 * the table renames them. Icons are not part of the list rows: their step of 45 has to equal row
 * height plus spaceY, 35 + 10.
 */
const Section = ([heading, icons]: (typeof sections)[number], i: number) => (
  <Box name={`attr${i + 1}`} width={520} height={80}>
    <Piece kind="panel_dark" name="img_bg" width={520} height={80} />
    <GoldText text={`◆ ${heading} ◆`} y={8} width={520} align="center" />
    <List name="infoList" x={20} y={38} width={480} height={80} repeatX={1} spaceY={10} mouseEnabled={false}>
      <Box width={480} height={35}>
        <Image skin="GrowSys/stripe.png" width={480} height={35} />
        <LightText name="txt_name" x={56} width={200} height={35} valign="middle" />
        <GoldText name="txt_value" x={260} width={200} height={35} align="right" valign="middle" fontSize={26} />
      </Box>
    </List>
    {icons.map((icon, line) => (
      <Image skin={`GrowSys/skill_${icon}.png`} x={22} y={36 + line * 45} width={40} height={40} />
    ))}
  </Box>
);

export default (
  <View width={720} height={1280}>
    <Mask />
    <Window
      title="属性详情"
      close="btn_close"
      dark
      y={300}
      width={580}
      height={840}
      behind={<Alcove view="res/Image/Equipment/booth.png" who="res/DragonBones/Strengthen/coach.sk" width={580} />}
    >
      <Panel var="pl_attr" x={10} y={10} width={520} height={740} vScrollBarSkin="">
        {sections.map(Section)}
      </Panel>
    </Window>
  </View>
);
