import { ShaderValue } from '../../engine';

const float = 0x1406;
const stride = 32;

/** The corners of the water's rectangle, each 8 floats: x, y, u, v, red, green, blue, alpha. */
export class WaterShaderValue extends ShaderValue {
  position = [2, float, false, stride, 0];
  texcoord = [2, float, false, stride, 8];
  color = [4, float, false, stride, 16];

  constructor() {
    super(0, 0);
  }
}
