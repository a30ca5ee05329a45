/*
 * Shows each shader effect on a picture, frozen at a moment when the effect is visible. `running`
 * loads the picture, lays a dark ground and adds the sprite, while `begun` turns a sprite class
 * and its settings into the function that `running` calls with the texture. The sweep loads a
 * second picture before its sprite can be made.
 */
import { colour } from '../../../art/palette';
import { Box, files, type Sprite, set, type Texture } from '../../engine';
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

/**
 * `files.load` returns nothing that is used here; the texture is fetched by asking `files.get`
 * until it answers.
 */
function load(path: string): Promise<Texture> {
  files.load(path);
  return until(() => files.get(path));
}

/** A picture on a dark ground, through an effect that has run for some seconds. */
const running = (path: string, after: number, through: (texture: Texture) => Sprite | Promise<Sprite>): Preview => ({
  after,
  async show() {
    const texture = await load(path);
    const ground = set(new Box(), { width: 672, height: 1184 });
    ground.graphics.rect(0, 0, ground.width, ground.height, colour.night);
    await exhibit(ground);
    // The picture is fitted to the ground's height and centred. One of 400 by 592 gets scale 2 and
    // x = (672 - 800) / 2 = -64, so it overhangs both sides equally.
    const scale = ground.height / texture.height;
    const x = (ground.width - texture.width * scale) / 2;
    // Waits for `through`, since it may give a promise, and only then sets place and scale on the
    // finished sprite.
    ground.addChild(set(await through(texture), { x, scaleX: scale, scaleY: scale }));
  },
});

const begun =
  <Values extends unknown[]>(
    kind: new () => Sprite & { init(texture: Texture, ...values: Values): void },
    ...values: Values
  ) =>
  (texture: Texture) => {
    // Every call makes its own sprite. `init` takes the texture first and then the values, whose
    // types are checked against that class's `init`.
    const sprite = new kind();
    sprite.init(texture, ...values);
    return sprite;
  };

export default previews({
  shutter: running(room, 0.9, begun(ShutterShaderSprite, 60, 45, 2, 4)),
  dissolve: running(room, 1.4, begun(DissoloveShaderSprite)),
  wipe: running(room, 0.8, begun(TransferShaderSprite)),
  water: running(room, 1, begun(WaterShaderSprite)),
  frozen: running(figure, 0.1, begun(FrozenShaderSprite)),
  gray: running(figure, 0.1, begun(GrayShaderSprite)),
  poison: running(figure, 0.1, begun(PoisonShaderSprite)),
  rimLight: running(figure, 0.5, begun(EdgeLightSprite)),
  sweep: running(figure, 1, async texture => begun(LogoLightSprite, await load(beam))(texture)),
});
