import { files, Picture, type Sprite, type Texture } from '../../engine';
import { DissoloveShaderSprite } from '../../Shader/Dissolove/DissoloveShaderSprite';
import { EdgeLightSprite } from '../../Shader/EdgeLight/EdgeLightSprite';
import { FrozenShaderSprite } from '../../Shader/Frozen/FrozenShaderSprite';
import { GrayShaderSprite } from '../../Shader/Gray/GrayShaderSprite';
import { LogoLightSprite } from '../../Shader/LogoLight/LogoLightSprite';
import { PoisonShaderSprite } from '../../Shader/Poison/PoisonShaderSprite';
import { ShutterShaderSprite } from '../../Shader/Shutter/ShutterShaderSprite';
import { TransferShaderSprite } from '../../Shader/Transfer/TransferShaderSprite';
import { WaterShaderSprite } from '../../Shader/Water/WaterShaderSprite';
import { exhibit, type Preview, previews, until } from '../preview';

const figure = 'res/Image/Role/girl101.png';
const room = 'res/Image/LiveDress/31001.png';
const beam = 'res/Image/Common/lightBeam.png';

function load(path: string): Promise<Texture> {
  files.load(path);
  return until(() => files.get(path));
}

/** A picture as it is and, beside it, through an effect that has run for some seconds. */
const compare = (path: string, after: number, through: (texture: Texture) => Sprite | Promise<Sprite>): Preview => ({
  after,
  async show() {
    const texture = await load(path);
    const scale = 324 / texture.width;
    const size = { width: texture.width, height: texture.height, scaleX: scale, scaleY: scale };
    const [plain, frame] = [Object.assign(new Picture(), size, { skin: path }), Object.assign(new Picture(), size)];
    await exhibit(plain, frame);
    frame.addChild(await through(texture));
  },
});

const begun =
  <Values extends unknown[]>(
    kind: new () => Sprite & { init(texture: Texture, ...values: Values): void },
    ...values: Values
  ) =>
  (texture: Texture) => {
    const sprite = new kind();
    sprite.init(texture, ...values);
    return sprite;
  };

export default previews({
  shutter: compare(room, 0.9, begun(ShutterShaderSprite, 60, 45, 2, 4)),
  dissolve: compare(room, 1.4, begun(DissoloveShaderSprite)),
  wipe: compare(room, 0.8, begun(TransferShaderSprite)),
  water: compare(room, 1, begun(WaterShaderSprite)),
  frozen: compare(figure, 0.1, begun(FrozenShaderSprite)),
  gray: compare(figure, 0.1, begun(GrayShaderSprite)),
  poison: compare(figure, 0.1, begun(PoisonShaderSprite)),
  rimLight: compare(figure, 0.5, begun(EdgeLightSprite)),
  sweep: compare(figure, 1, async texture => begun(LogoLightSprite, await load(beam))(texture)),
});
