/*
 * Declares what the stories show: the places, the rain and the actors. Most places come from the
 * shared scene function, by the name of a setting and a second string close to the path. The
 * actors share one path with a # in it, and their function turns an id into a streamer. The
 * pictures drawn for the opening story join as a second table.
 */
import { pictures, sign } from '../declare';
import { streamer } from '../people';
import { scene } from '../scenes';
import { storyPictures } from './Opera/drawings';
import { actor, rain } from './Opera/skeletons';

export default pictures(
  {
    'Opera/heart.png': sign('red-heart'),
    'res/Image/Opera/cafe.jpg': () => scene('cafe', 'Opera/cafe'),
    'res/Image/Opera/harbour.jpg': () => scene('harbour', 'Opera/harbour'),
    'res/Image/Opera/night_radio.jpg': () => scene('darkStudio', 'Opera/night_radio'),
    'res/Image/Opera/park.jpg': () => scene('park', 'Opera/park'),
    'res/Image/Opera/rain_street.jpg': () => scene('rain', 'Opera/rain_street'),
    'res/Image/Opera/rooftop.jpg': () => scene('rooftop', 'Opera/rooftop'),
    'res/Image/Opera/seaside.jpg': () => scene('beach', 'Opera/seaside'),
    'res/Image/Opera/small_studio.jpg': () => scene('room', 'Opera/small_studio'),
    'res/Image/Opera/stage_night.jpg': () => scene('stage', 'Opera/stage_night'),
    'res/DragonBones/Opera/rain.sk': rain,
    'res/DragonBones/Opera/streamer_#.sk': id => actor(streamer(id)),
  },
  storyPictures,
);
