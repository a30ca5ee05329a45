/** What opens over the detail. */
import {
  Box,
  type BoxProps,
  Caption,
  centred,
  GainButton,
  Image,
  LightNote,
  LightText,
  MainButton,
  Mask,
  Piece,
  Popup,
  QuietButton,
} from '../../kit';
import { Circles, Comparison, columnHead, gold, roleInfo, StarRow } from './pieces';

/**
 * The caller's properties come last, so they can replace the size or the hidden start. `Result`
 * and `Dialog` both build on this, and so stay out of sight until something shows them.
 */
const Cover = (box: BoxProps) => <Box width={720} height={1280} visible={false} {...box} />;

/**
 * Rays and burst share this point, and `prize` repeats it in its own x and y, so moving the light
 * means moving the prize too.
 */
const light = { x: 360, y: 470, ...centred };

/**
 * The streamer in the limelight of her own stage. It grows from the middle; its mask is so large that it covers all from
 * the start. The prize is what she has won.
 */
const Result = ({ name, raysId, prize, children }: BoxProps & { raysId: number; prize: string }) => (
  <Cover name={name} x={360} y={640} {...centred}>
    <Mask x={-7200} y={-12800} width={15120} height={26880} alpha={1} />
    <Image name="ImgBg" width={720} height={1280} />
    <Image skin="res/Image/Card/limelight.png" width={720} height={1280} />
    <Piece kind="rays" compId={raysId} {...light} width={1100} height={1100} alpha={0.45} />
    <Image skin="res/Image/Card/burst.png" {...light} width={680} height={680} />
    <Image name="ImgRole" x={140} y={170} width={440} height={880} />
    <Image name="imgTitle" x={360} y={104} {...centred} />
    {roleInfo(20, 240)}
    <Circles x={570} y={310} />
    <Piece kind="card_jewel" x={10} y={806} width={700} height={264} />
    {children}
    <Image name="prize" skin={prize} x={360} y={470} width={240} height={240} {...centred} alpha={0} />
    <GainButton name="BtnConfirm" label="确定" x={220} y={1110} width={280} height={86} />
  </Cover>
);

/**
 * The mask in `Result` is 21 pages wide and high about the middle (15120 = 21 * 720), so it still
 * fills the page when the box is scaled to 1/21. The star rows lie 10 below the top of `infoBox`,
 * on its dark head.
 */
export const starResult = (raysId: number) => (
  <Result name="PanelStarUp" raysId={raysId} prize="res/Image/Card/newStar.png">
    <Comparison name="infoBox" y={837} />
    <StarRow name="curStarList" x={40} y={847} />
    <StarRow name="nextStarList" x={490} y={847} />
  </Result>
);

/**
 * The captions are siblings of `infoBox`, not children, so they repeat its offsets: 24 + 18 = 42,
 * 24 + 466 = 490 and 820 + 4 = 824. Move them together with it.
 */
export const advanceResult = (raysId: number) => (
  <Result name="PanelAdvanceUp" raysId={raysId} prize="res/Image/Card/newStage.png">
    <Comparison name="infoBox" y={820} cap />
    <Caption name="TextBefore" {...columnHead} x={42} y={824} />
    <Caption name="TextAfter" {...columnHead} x={490} y={824} color={gold} />
  </Result>
);

/** The middle of the light in the picture `lesson.jpg`, where what she learns is shown. */
const inTheLight = { x: 251, y: 498, ...centred };

/**
 * Whatever is left in `box`, such as `name` or `var`, goes to the cover. Children are placed by
 * page coordinates, not by those of the popup, and drawn over it.
 */
const Dialog = ({ title, children, ...box }: BoxProps & { title: string }) => (
  <Cover {...box}>
    <Mask />
    <Popup title={title} name="window" scene="res/Image/Card/lesson.png" dark height={560} />
    {children}
  </Cover>
);

/**
 * Centred on the page, as 100 + 520 / 2 = 360. Spread it before `y` or `fontSize`, or it would
 * undo a size given for one text.
 */
const words = { x: 100, width: 520, align: 'center', fontSize: 26 } as const;
const no = { x: 114, y: 800 };
const yes = { x: 376, y: 800 };

export const shareBox = (
  <Dialog name="PanelLevelUpShare" title="连升多级">
    <Piece kind="rays" {...inTheLight} width={220} height={220} />
    <Piece kind="up" {...inTheLight} width={110} height={110} />
    <LightText text="把喜悦分享给好友，还能再升几级！" {...words} y={690} />
    <QuietButton name="BtnCancel" label="不用了" {...no} />
    <MainButton name="BtnShare" label="分享" {...yes} />
  </Dialog>
);

/**
 * `itemBox` is placed by its corner, yet shares the middle of `inTheLight`: 186 + 65 = 251 and 433
 * + 65 = 498.
 */
export const promoteBox = (
  <Dialog var="promoteJobConfirmBox" title="转职">
    <Box name="itemBox" x={186} y={433} width={130} height={130} />
    <LightText text="再学一个同级职业，需要消耗" {...words} y={690} />
    <QuietButton name="btnCancel" label="取消" {...no} />
    <MainButton name="btnConfirm" label="确定" {...yes} />
  </Dialog>
);

/**
 * `returnBox` spans the page and comes last, so it lies over the rest, in keeping with the note
 * that a tap anywhere closes the box. Put a new control after it if that needs taps of its own.
 */
export const abilityBox = (
  <Dialog var="abilityView" title="技能">
    <Piece kind="rays" {...inTheLight} width={240} height={240} />
    <Image name="ImgSkill" {...inTheLight} width={130} height={130} />
    <LightText name="textName" {...words} y={656} fontSize={34} color={gold} bold />
    <LightText name="textDesc" {...words} y={718} height={90} wordWrap leading={8} />
    <LightNote text="点击任意位置关闭" {...words} y={856} fontSize={20} />
    <Box name="returnBox" width={720} height={1280} />
  </Dialog>
);
