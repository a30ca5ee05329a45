/*
 * Provides the shared frame of the super VIP present windows: a mask, a titled window and a
 * banner, with the caller's children placed after the banner; children comes in through BoxProps.
 */
import { Banner, type BoxProps, Mask, View, Window } from '../../kit';

interface PresentWindowProps extends BoxProps {
  title: string;
  /**
   * Path of the picture with the words, passed on to the banner unchanged.
   */
  headline: string;
  text: string;
}

/** A window about super VIP as a present. Its children have 640 × 640 from 270 down. */
export const PresentWindow = ({ title, headline, text, children }: PresentWindowProps) => (
  <View width={720} height={1280}>
    <Mask />
    <Window title={title} close="btnClose" dark y={130} height={1030}>
      <Banner
        picture="res/Image/Vip/present.png"
        figure="res/DragonBones/Vip/islander.sk"
        headline={headline}
        text={text}
        width={640}
        height={260}
      />
      {children}
    </Window>
  </View>
);
