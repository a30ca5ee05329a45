/*
 * Declares the pictures and skeletons of the missions under their paths. Fixed ones stand in a
 * table, and boxes, closed and open, are numbered in five ranks. Missions from the table whose
 * show_type is below 3 get a sign drawn from their id.
 */
import { mission } from '../../tables/missions';
import { each, lettering, numbered, pictures, sign } from '../declare';
import { chest, doneStamp, emblem, flame, openChest, readyTag } from './Mission/chests';
import { assistant, board, morning, road, starBearer, workroom } from './Mission/planner';
import { missionBar } from './Mission/skeletons';

/**
 * The mission filter decides which task paths exist; a listed id without a sign of its own still
 * gets emblem's clipboard.
 */
export default pictures(
  {
    'res/DragonBones/task/renwutubiao.sk': missionBar,
    'res/DragonBones/Mission/assistant.sk': assistant,
    'res/Image/Mission/morning.png': morning,
    'res/Image/Mission/daily_bottom.png': board,
    'res/Image/Mission/workroom.jpg': workroom,
    'res/Image/Mission/road.png': road,
    'res/DragonBones/Mission/starBearer.sk': starBearer,
    'Mission/headline.png': lettering('每日任务', 'gold', 76),
    'Mission/flame.png': flame,
    'Mission/spark.png': sign('fire', 32),
    'Mission/ready.png': readyTag,
    'Mission/done.png': doneStamp,
    'MissionNew/headline.png': lettering('星途挑战', 'gold', 72),
  },
  numbered(5, n => `Mission/chest_${n}.png`, chest),
  numbered(5, n => `Mission/chestOpen_${n}.png`, openChest),
  each(
    mission.filter(({ show_type }) => show_type < 3),
    ({ id }) => `Mission/task_${id}.png`,
    ({ id }) => emblem(id),
  ),
);
