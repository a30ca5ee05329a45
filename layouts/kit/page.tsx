import { RoundButton } from './buttons';
import { Image, View, type ViewProps } from './engine';
import { Piece } from './pieces';
import { Caption } from './texts';

/** What a full screen has to itself: below its head (or the role's head), above the bottom bar where that shows. */
export const pageEdge = { top: 84, belowRole: 190, bottomBar: 1168 };

/** Where the way back, the title and the help stand, by what lies over the top of the screen. */
const heads = {
  none: { y: 6, title: { x: 90, width: 540, align: 'center', fontSize: 36 }, helpY: 6 },
  money: { y: 6, title: { x: 78, width: 160, align: 'left', fontSize: 30 }, helpY: 94 },
  role: { y: 118, title: { x: 82, width: 300, align: 'left', fontSize: 32 }, helpY: 118 },
} as const;
export type PageHud = keyof typeof heads;

interface PageProps extends ViewProps {
  /** Beside the money there is room for five characters. */
  title?: string;
  titleVar?: string;
  /** Name of the button that leads back. */
  back?: string;
  /** Name of the button that shows the rules. */
  help?: string;
  /** The picture of the place, 720 × 1280; plain paper without one. */
  backdrop?: string;
  backdropVar?: string;
  /** What the HUD shows at the top of this screen, as `UIUpPanel/menus.ts` says: nothing, money, or money and role. */
  hud?: PageHud;
}

/** A full screen, as the root of a layout. Its children are placed on the stage, and slide under its head. */
export const Page = ({
  title,
  titleVar,
  back,
  help,
  backdrop,
  backdropVar,
  hud = 'money',
  children,
  ...view
}: PageProps) => {
  const head = heads[hud];
  const stage = { width: 720, height: 1280 };
  return (
    <View {...stage} {...view}>
      {backdrop || backdropVar ? (
        <Image var={backdropVar} skin={backdrop} {...stage} />
      ) : (
        <Piece kind="page" {...stage} />
      )}
      {children}
      {hud !== 'role' && <Piece kind="page_head" width={720} height={pageEdge.top} solid />}
      {back && <RoundButton kind="back" var={back} x={8} y={head.y} clickSoundType={3} />}
      {(title || titleVar) && (
        <Caption
          var={titleVar}
          text={title}
          {...head.title}
          y={head.y}
          height={64}
          valign="middle"
          stroke={6}
          strokeColor="#35188f"
        />
      )}
      {help && <RoundButton kind="help" var={help} x={648} y={head.helpY} />}
    </View>
  );
};
