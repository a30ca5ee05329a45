/** The mid-week and the weekend screen, and what their pages share. */
import { colour, gloss } from '../../art/palette';
import { RoundButton, SmallButton } from './buttons';
import { Bar } from './controls';
import { Box, type BoxProps, Image, View } from './engine';
import { Mask } from './frames';
import type { Children } from './jsx-runtime';
import { keys, motion } from './motion';
import { Piece } from './pieces';
import { Goal } from './selling';
import { RedDot } from './signs';
import { Caption, LightText, rim } from './texts';

/** A page lies at the stage's origin. Here its banner, its dates and its body begin, and here the tabs. */
export const weekPage = { top: 100, period: 380, body: 432, bottom: 1150 };

const sheetId = 1;
const rise = motion('rise', {
  [sheetId]: {
    y: [
      [0, 160, 'quintOut'],
      [0.3, 0],
    ],
    alpha: keys(0, 0.4, 0.15, 1),
  },
});

type WeekTab = [type: number, label: string, icon: string];

/** Its label covers it whole, and takes the tap. */
const TabButton = ({ tab: [type, label, icon], x, width }: { tab: WeekTab; x: number; width: number }) => (
  <Box name={`Btn${type}`} x={x} width={width} height={130}>
    <Image name="Bg" skin="Activity/tab_on.png" x={width / 2 - 88} y={-6} />
    <Image skin={icon} x={width / 2 - 40} y={4} width={80} height={80} />
    <LightText name="Txt" text={label} width={width} height={118} align="center" valign="bottom" fontSize={25} bold />
    <RedDot name="ImgRedPoint" x={width / 2 + 34} y={8} />
  </Box>
);

interface WeekScreenProps {
  title: string;
  /** The picture behind the pages, 720 × 1050. */
  ground: string;
  tabs: WeekTab[];
  /** What all its pages leave room for. */
  children?: Children;
}
export const WeekScreen = ({ title, ground, tabs, children }: WeekScreenProps) => (
  <View width={720} height={1280} animations={[rise]}>
    <Mask alpha={0.45} />
    <Box compId={sheetId} width={720} height={1280}>
      <Image skin={ground} y={weekPage.top} width={720} height={weekPage.bottom - weekPage.top} />
      {children}
      <Box var="Child" width={720} height={1280} />
      <Image skin="Selling/trim.png" y={weekPage.top - 6} width={720} height={12} />
      <Piece kind="ribbon_rose" x={-16} y={66} width={300} height={66} overlaps />
      <Caption
        text={title}
        x={34}
        y={70}
        width={200}
        height={46}
        align="center"
        valign="middle"
        fontSize={28}
        strokeColor={rim('rose')}
      />
      <Image skin="Activity/tabBar.png" y={weekPage.bottom} width={720} height={130} />
      <Box var="Btns" y={weekPage.bottom}>
        {tabs.map((tab, i) => (
          <TabButton tab={tab} x={(720 / tabs.length) * i} width={720 / tabs.length} />
        ))}
      </Box>
      <RoundButton var="BtnClose" x={648} y={66} />
    </Box>
  </View>
);

/** The dates of an activity, on a band below its banner. */
export const Period = ({ textVar, text = '', ...box }: BoxProps & { textVar: string; text?: string }) => {
  const line = { height: 44, valign: 'middle', fontSize: 22, bold: true } as const;
  return (
    <Box y={weekPage.period} width={720} height={44} {...box}>
      <Image skin="Activity/periodBand.png" width={720} height={44} />
      <Image skin="Selling/hourglass.png" x={110} y={6} width={32} height={32} />
      <LightText {...line} name={`${textVar}Word`} text="活动时间" x={146} color={colour.lilac} />
      <LightText {...line} var={textVar} text={text} x={246} width={420} color={gloss.gold[0]} />
    </Box>
  );
};

/** An item of an activity, for `RewardItem`. Its children are the words that follow `TxtWord`. */
export const RewardRow = ({ width = 680, height = 164, children }: BoxProps) => (
  <Goal goal="TxtWord" awards="Item" emblem="emblem" width={width} height={height}>
    <Bar var="bar" tone="mint" x={width - 158} y={58} width={138} height={20} />
    <SmallButton var="BtnBuy" label="领 取" x={width - 164} y={height - 78} width={150} height={62}>
      <RedDot var="ImgRedPoint" x={128} y={-6} />
    </SmallButton>
    {children}
  </Goal>
);
