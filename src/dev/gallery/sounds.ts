/** All music and sounds of the tables, to listen to. */
import '../../game';
import { SmallButton } from '../../../layouts/kit';
import { getInstance } from '../../Common';
import { type Box, type Button, createNode, files } from '../../engine';
import { rowsOf } from '../../Modules/Config/rowsOf';
import { SoundManager } from '../../Modules/Sound/SoundManager';

const columns = 5;
/**
 * Removes everything up to the last slash, and the extension at the end: "a/b/click.mp3" becomes
 * "click".
 */
const nameOf = (path: string) => path.replace(/^.*\/|\.\w+$/g, '');

function show(page: Box) {
  const player = getInstance(SoundManager);
  // Init comes before any button exists, so no click can reach the player ahead of it.
  player.Init();
  const songs = rowsOf('MusicData').map(({ type, path }) => ({ path, play: () => player.PlayMusic(type) }));
  const sounds = rowsOf('SoundData').map(({ type, path }) => ({ path, play: () => player.PlaySound(type) }));
  for (const [i, { path, play }] of [...songs, ...sounds].entries()) {
    // Five buttons to a row: index 7 gets x 20 + 2 * 138 = 296 and y 62.
    const place = { x: 20 + (i % columns) * 138, y: Math.floor(i / columns) * 62, width: 130, labelSize: 18 };
    // Songs come first in the joined list, so an index below their number marks a song.
    const tone = i < songs.length ? 'sky' : 'gold';
    const button = createNode<Button>(SmallButton({ label: nameOf(path), tone, ...place }));
    page.addChild(button).clickHandler = play;
  }
}

/**
 * The rows are read only after the config archive has loaded.
 */
export const showSounds = (page: Box) => files.load('res/config/config.zip', { done: () => show(page) });
