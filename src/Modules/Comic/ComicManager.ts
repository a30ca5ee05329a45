import { Dictionary, getInstance } from '../../Common';
import { views } from '../../Core/View/UIManager';
import type { Fn } from '../../engine';
import { BaseManager } from '../../Manager/BaseManager';
import { rowsOf } from '../Config/rowsOf';
import type { Comic } from '../Config/Tables';
import { player } from '../Player/PlayerManager';
import { ComicView } from './View/ComicView';

/** Starts and stops comics. */
export class ComicManager extends BaseManager {
  /** Rows by comic and index. */
  comicData = new Dictionary<Dictionary<Comic>>();
  isPlaying = false;

  constructor() {
    super();
    this.init();
  }

  init() {
    for (const row of rowsOf('Comic')) {
      const rows = this.comicData.get(row.comicId) ?? new Dictionary<Comic>();
      this.comicData.set(row.comicId, rows.set(row.index, row));
    }
  }

  getComicData(comicId: number, index: number): Comic | null {
    return this.comicData.get(comicId)?.get(index) ?? null;
  }

  /** Does nothing while a comic loads or shows on top. The screen beneath takes no taps meanwhile. */
  startComic(comicId: number, onComplete: Fn | null = null) {
    this.isPlaying = true;
    views().popView(ComicView, [comicId, onComplete], null, true);
  }

  stopComic() {
    this.isPlaying = false;
    const view = views().getView(ComicView);
    if (!view) return;
    view.close();
    player().checkPopView();
  }

  /** A comic ends with its view. */
  override CleanData() {}
}

export const comics = () => getInstance(ComicManager);
