/*
 * Binds the paths of the start screens to logo, stage, portraits and skeletons, most of them
 * painted in the Login folder. Portraits come from one player figure in two forms, and wherever a
 * role id is known, an id below 20000 chooses the form made with true.
 */
import { tables } from '../../tables';
import { each, pictures, piece, sign } from '../declare';
import { head } from '../figures/figure';
import { dice } from '../ornaments';
import { player } from '../people';
import { friends } from './Login/plan';
import { confettiRain, friend, stageLights } from './Login/skeletons';
import { loadingPicture, logo, podium, stagePicture, wardrobePicture } from './Login/stage';

/**
 * The friends' files are numbered by position in the list of plan.ts, friend_0 first, so
 * reordering that list changes who is in which file. Of the CreateRole rows, those whose head is
 * named after their own id get a portrait here.
 */
export default pictures(
  {
    'Login/101.png': () => head(player(true), 128),
    'Login/dice.png': () => dice(5),
    'Login/dl_02.png': sign('green-circle'),
    'Login/dl_03.png': sign('red-circle'),
    'Login/dl_11.png': () => head(player(true), 128),
    'Login/dl_12.png': () => head(player(false), 128),
    'LoginLoading/bar_rose.png': piece('bar_rose'),
    'LoginLoading/btn_rose.png': piece('btn_rose'),
    'LoginLoading/money.png': piece('money'),
    'LoginLoading/shade.png': piece('shade'),
    'res/Image/Login/LoginLogo.png': logo,
    'res/Image/Login/login_loadingBg.jpg': stagePicture,
    'res/Image/Login/logo.png': logo,
    'res/Image/Login/logo_txt.png': logo,
    'res/Image/Login/miniloadingBg.jpg': loadingPicture,
    'res/Image/Login/player_01.png': podium,
    'res/Image/Login/player_bg.png': wardrobePicture,
    'res/Image/CreateRole/icon_#.png': id => head(player(id < 20000), 128),
    'res/DragonBones/Login/confetti.sk': confettiRain,
    'res/DragonBones/Login/lights.sk': stageLights,
  },
  each([...friends.keys()], i => `res/DragonBones/Login/friend_${i}.sk`, friend),
  each(
    tables.CreateRole.filter(({ id, head }) => head === `head_${id}`),
    row => `res/Image/Role/${row.head}.png`,
    ({ id }) => head(player(id < 20000), 128),
  ),
);
