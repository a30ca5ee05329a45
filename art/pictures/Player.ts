/*
 * Ties the image and skeleton paths of the player's screens to the code that draws them. Fixed
 * paths get a ready function or lettering, and a path with `#` gets a function that takes the
 * number in its place as a fashion id. Full figures are named by the fashion table instead, so
 * `each` builds their paths from its rows, once for him and once for her.
 */
import { tables } from '../../tables';
import { each, lettering, pictures } from '../declare';
import { down, drawing, place, rect } from '../drawing';
import { bust, fullFigure, head } from '../figures/figure';
import { player, stranger, wearer } from '../people';
import { figureSkeleton, heights } from '../skeletons/figure';
import { cheering, presenting, stageFront } from './Player/friends';
import { newName } from './Player/newName';
import { nextFloor } from './Player/nextFloor';

/**
 * Takes the sex first and leaves the id for the path, so one function serves both icon lists.
 */
const fashionIcon = (man: boolean) => (id: number) =>
  drawing(128, 128, rect(0, 0, 128, 128, down('#d9c8ff', '#ffd0e4'), 20) + bust(player(man, id), 128, 128, 390).svg);

/**
 * Flags by role id. The skeletons below take 20001 for her and 10001 for him, so both rows need to
 * be in the table.
 */
const heads: Record<number, string> = Object.fromEntries(tables.CreateRole.map(row => [row.id, row.flag]));

/** A fashion as he and she wear it. */
const couple = (id: number) =>
  drawing(560, 760, [true, false].map((man, i) => place(fullFigure(player(man, id)), i * 180, 0, 380)).join(''));

export default pictures(
  {
    'FightPoint/rise.png': lettering('人气', 'rose'),
    'res/Image/Head/head_1.png': () => head(player(true), 128),
    'res/Image/Role/cheering.png': cheering,
    'res/Image/Role/newName.png': newName,
    'res/Image/Role/nextFloor.png': nextFloor,
    'res/Image/Role/presenting.png': presenting,
    'res/Image/Role/stageFront.png': stageFront,
    'res/Image/Role/girl101.png': () => fullFigure(stranger('Role/girl101', false), false),
    'res/Image/Role/jssj.png': lettering('角色升级', 'gold'),
    'res/Image/fashion/girlIcon_#.png': fashionIcon(false),
    'res/Image/fashion/manIcon_#.png': fashionIcon(true),
    'res/Image/fashion/res_#.png': couple,
    'res/DragonBones/fashion/girlSK_#.sk': id => figureSkeleton(wearer(false, id), heights.fight, 1.5, heads[20001]),
    'res/DragonBones/fashion/manSK_#.sk': id => figureSkeleton(wearer(true, id), heights.fight, 1.5, heads[10001]),
  },
  each(
    tables.fashion,
    row => `res/Image/Role/${row.manFigure}.png`,
    ({ id }) => fullFigure(wearer(true, id)),
  ),
  each(
    tables.fashion,
    row => `res/Image/Role/${row.girlFigure}.png`,
    ({ id }) => fullFigure(wearer(false, id)),
  ),
);
