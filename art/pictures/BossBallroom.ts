/*
 * Binds the pictures of the ballroom and of the arrival before it to their paths. The modules
 * beside it do the drawing; ribbons and medals are made on the spot. The view of the arrival is
 * too tall for one picture and comes as four numbered strips, each asking arrival.strip for its
 * part. The last three entries are films, whose effects are functions of time rather than still
 * drawings.
 */
import { numbered, pictures } from '../declare';
import { film } from '../films';
import { medal, ribbonWords } from '../ornaments';
import { figureSkeleton, heights } from '../skeletons/figure';
import * as arrival from './BossBallroom/arrival';
import { cordon, limelight, longHall } from './BossBallroom/hall';
import * as pieces from './BossBallroom/pieces';
import { decors } from './BossFight/ballroom';

/**
 * Halls count from 1 and decors from 0, hence id - 1: hall_1.jpg takes the first decor. The number
 * of a strip is passed on as it is, since strip does that subtraction itself.
 */
export default pictures(
  {
    'res/Image/Boss/hall_#.jpg': id => longHall(decors[id - 1]),
    'res/DragonBones/Boss/kpxr_boss002.sk': () => figureSkeleton(pieces.waiter, heights.fight),
    'res/Image/Ballroom/door.png': arrival.doorWing,
    'res/Image/Ballroom/speech.png': arrival.speech,
    'res/Image/Ballroom/flash.png': arrival.flash,
    'res/Image/Ballroom/limelight.png': limelight,
    'res/Image/Ballroom/cordon.png': cordon,
    'res/Image/Ballroom/comfort.png': pieces.comfort,
    'res/Image/Ballroom/comeback.png': pieces.comeback,
    'res/Image/Ballroom/presents.png': pieces.presents,
    'res/Image/Ballroom/contract.png': pieces.contract,
    'res/Image/Ballroom/agreed.png': () => ribbonWords('合作愉快', 'rose', 'gold'),

    'Ballroom/plate.png': pieces.plate,
    'Ballroom/fold.png': pieces.fold,
    'Ballroom/pause.png': pieces.pause,
    'Ballroom/resume.png': pieces.resume,
    'Ballroom/orbit.png': pieces.orbit,
    'Ballroom/emptySeat.png': pieces.emptySeat,
    'Ballroom/hurt.png': pieces.hurt,
    'Ballroom/captain.png': () => medal('crown', '#d42f78', 32),
    'Ballroom/teammate.png': () => medal('handshake', '#22aef5', 28),
    'Ballroom/drops.png': () => medal('wrapped-gift', '#ffab1f', 52),
  },
  numbered(4, n => `res/Image/Boss/scene_0${n}.jpg`, arrival.strip),
  film('Boss/Scene/trail', 200, 36, arrival.trail),
  film('Boss/Scene/admired', 84, 150, arrival.admired),
  film('Boss/Scene/snubbed', 84, 150, arrival.snubbed),
);
