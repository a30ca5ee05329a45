/** The office of the production screen. */
import { floorsY, office } from '../../art/pictures/OrderOffice/floorPlan';
import { Image, Sprite } from './engine';
import type { Children } from './jsx-runtime';
import { standing } from './orders';

const art = (name: string) => `res/Image/Order/${name}`;

/** The wall, and the sky behind its windows. */
export const OfficeBackdrop = () => (
  <>
    <Sprite var="BgClouds">
      {[0, 1440].map(x => (
        <Image x={x} y={134} scaleX={2} scaleY={2} />
      ))}
    </Sprite>
    <Image var="Bg" skin={art('beijing01a.png')} y={62} pivotY={62} />
  </>
);

/** Hits and their numbers go by the product's origin. From this high above its feet they leave its face free. */
const waist = 92;

/** Number, side and floor. */
const platforms = [
  [1, 1, 2],
  [4, -1, 2],
  [2, 1, 3],
  [3, -1, 3],
];

/** For `OrderSceneAnim`. Its origin is the middle of the floor's front edge. */
export const OfficeScene = ({ children }: { children?: Children }) => (
  <Sprite var="SceneAnimNode" x={360} y={996}>
    <Image name="ImageFloor2" skin={art('beijing01b.png')} x={-360} y={office.floorTop} />
    {platforms.map(([n, side, floor]) => (
      <Image
        name={`ImageStage${n}`}
        skin={art('pingtai01.png')}
        x={side * 360}
        y={floorsY[floor - 1]}
        pivotY={office.platformTop}
        scaleX={-side}
        visible={false}
      />
    ))}
    <Image name="ImageLift" skin={art('shengjiang01.png')} y={office.productY - office.liftTop} anchorX={0.5} />
    <Sprite name="ProductNode" y={office.productY - waist}>
      <Image name="ImageProduct" {...standing(0, waist, 300)} />
    </Sprite>
    <Sprite name="NodeArm" {...office.arm} />
    <Sprite name="NodeRoleAtkPos">{floorsY.flatMap(y => [-1, 1].map(side => <Sprite x={side * 322} y={y} />))}</Sprite>
    <Sprite name="NodeRoles" />
    <Image name="ImageActStage" skin={art('kongzhitai01.png')} y={-14} anchorX={0.5} anchorY={1} />
    <Sprite name="NodeAtkBullet" />
    <Sprite name="NodeFx" overlaps />
    {children}
  </Sprite>
);
