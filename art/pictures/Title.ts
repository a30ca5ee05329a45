import { lettering, pictures } from '../declare';
import { plate } from '../ornaments';
import { nameOf } from '../rows';

export default pictures({
  'Title/Title20.png': lettering('我方', 'sky'),
  'Title/Title21.png': lettering('对方', 'rose'),
  'res/Image/title/res_#.png': id =>
    plate(nameOf('title', id), (['gold', 'rose', 'sky', 'grape', 'gold'] as const)[(id - 1) % 5], 32),
});
