import { lettering, pictures } from '../declare';

export default pictures({
  'res/Image/FirePower/hlqk_01.png': lettering('火力全开', 'rose'),
});
