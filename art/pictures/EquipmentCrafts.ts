/*
 * Lists the pictures for the crafting pages of the equipment under their resource paths: a room, a
 * desk and the tools for each craft, the titles shown on success or at a limit, and the skeletons
 * of the workers. Rooms and benches are passed as functions and drawn when called. The workers are
 * kept as plain looks, and each turns every one of them into a path and a skeleton.
 */
import { each, lettering, pictures } from '../declare';
import type { Look } from '../figures/look';
import { figureSkeleton } from '../skeletons/figure';
import * as benches from './EquipmentCrafts/benches';
import * as rooms from './EquipmentCrafts/rooms';

/**
 * The key becomes the file name, so engineer ends up as res/DragonBones/Crafts/engineer.sk, and
 * renaming a key moves the skeleton. Fields such as pose, mood and extra may be left out, as
 * several looks do.
 */
const workers: Record<string, Look> = {
  engineer: {
    hair: 'pony',
    hairColor: '#ff8fb8',
    eye: '#a04be0',
    outfit: 'cyber',
    main: '#f3eaff',
    accent: '#3fc1ff',
    pose: 'hip',
  },
  programmer: {
    man: true,
    hair: 'curly',
    hairColor: '#6a4a3c',
    eye: '#3f7fd6',
    outfit: 'street',
    main: '#ffb82e',
    accent: '#ffffff',
    extra: 'glasses',
    pose: 'pocket',
  },
  stargazer: {
    hair: 'wavy',
    hairColor: '#d9d0ff',
    eye: '#e09a1f',
    outfit: 'stage',
    main: '#4f6ae8',
    accent: '#ffd76a',
    extra: 'earrings',
    mood: 'calm',
  },
  chemist: {
    hair: 'bob',
    hairColor: '#5a3a6e',
    eye: '#12946a',
    outfit: 'business',
    main: '#f6fbff',
    accent: '#2fcf9a',
    extra: 'glasses',
  },
  smith: {
    man: true,
    hair: 'crop',
    hairColor: '#d9542f',
    eye: '#a8602c',
    outfit: 'daily',
    main: '#4f6ab8',
    accent: '#ffd76a',
    mood: 'laugh',
    pose: 'hip',
  },
};

/**
 * choice and glowStrip take an argument, so they are wrapped in arrow functions; the other benches
 * need none and go in as they are. The two longest titles, of five and six characters, pass a size
 * of 52, while those of four leave it out.
 */
export default pictures(
  {
    'res/Image/Background/equip_bg_02.png': rooms.reactorHall,
    'res/Image/Crafts/reactorDesk.png': benches.reactorDesk,
    'res/Image/Equipment/froge_under.png': benches.rotor,
    'Crafts/pipe.png': benches.pipe,
    'Crafts/litPipe.png': benches.litPipe,
    'Crafts/socket.png': benches.socket,
    'Crafts/pane.png': benches.pane,
    'Crafts/hollow.png': benches.hollow,
    'Equipment/equip_btn_07.png': () => benches.choice(true),
    'Equipment/equip_btn_07_1.png': () => benches.choice(false),

    'res/Image/Crafts/serverRoom.jpg': rooms.serverRoom,
    'res/Image/Crafts/codingDesk.png': benches.codingDesk,
    'Crafts/progress.png': () => benches.glowStrip('#2fcf9a'),

    'res/Image/Crafts/observatory.jpg': rooms.observatory,
    'res/Image/Crafts/starDesk.png': benches.starDesk,
    'res/Image/Crafts/projector.png': benches.projector,

    'res/Image/Crafts/laboratory.jpg': rooms.laboratory,
    'res/Image/Crafts/labDesk.png': benches.labDesk,
    'res/Image/Crafts/washingTank.png': benches.washingTank,
    'res/Image/Crafts/foam.png': benches.foam,

    'res/Image/Crafts/smithy.jpg': rooms.smithy,
    'res/Image/Crafts/smithsDesk.png': benches.smithsDesk,
    'Equipment/suit_level_0.png': benches.unforgeable,
    'res/Image/Crafts/anvil.png': benches.anvil,
    'res/Image/Crafts/hammer.png': benches.hammer,
    'res/Image/Crafts/sparks.png': benches.sparks,

    'Crafts/composed.png': lettering('红装诞生', 'rose'),
    'Crafts/stageUp.png': lettering('进阶成功', 'mint'),
    'Crafts/starUp.png': lettering('升星成功'),
    'Crafts/refreshed.png': lettering('焕然一新', 'sky'),
    'Crafts/forged.png': lettering('打造成功'),
    'Crafts/topStage.png': lettering('已达最高阶', 'gold', 52),
    'Crafts/topStar.png': lettering('已达最高星级', 'gold', 52),
  },
  each(
    Object.entries(workers),
    ([name]) => `res/DragonBones/Crafts/${name}.sk`,
    ([, look]) => figureSkeleton(look, 560),
  ),
);
