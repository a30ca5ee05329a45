/** The live room's state and its server, played without screens: what would open is only noted. */
import { afterEach, vi } from 'vitest';
import { getInstance } from '../../src/Common';
import { views } from '../../src/Core/View/UIManager';
import { Global } from '../../src/Modules/Common/Global';
import { Tips } from '../../src/Modules/TipAlert/Tips';
import { WebCastModel } from '../../src/Modules/WebCast/WebCastModel';
import type { Visit } from '../entry';
import { pass } from '../game';

export const model = () => getInstance(WebCastModel);

/** Some of the cast, by what their rooms are like. */
export const hosts = { plain: 10002, fansShow: 10004, offline: 10005, gomoku: 10008, grand: 10014 };

/** The screens that were asked for, and the tips, oldest first. */
export const opened: { name: string; params: unknown[] }[] = [];
export const tips: string[] = [];
export const openedNames = () => opened.splice(0).map(({ name }) => name);

export async function withoutScreens(entering: Promise<Visit>): Promise<Visit> {
  const visit = await entering;
  views().closeAllViews();
  // What the room's income brings about on the side is left out.
  const note = (cls: { name: string } | null, params?: unknown[] | null) => {
    if (cls && !/LevelUp|OpenFunction|FightPoint/.test(cls.name)) opened.push({ name: cls.name, params: params ?? [] });
  };
  vi.spyOn(views(), 'openView').mockImplementation(note);
  vi.spyOn(views(), 'popView').mockImplementation(note);
  vi.spyOn(Tips, 'ShowTip').mockImplementation(text => void tips.push(text));
  return visit;
}

afterEach(() => {
  vi.restoreAllMocks();
  opened.length = tips.length = 0;
});

/** Long enough for a request and all that follows from it. */
export const replies = () => pass(0.3);

/** As the room's screen does when it shows. */
export async function goOnAir() {
  model().m_live_give_rank_tos(Global.role_id);
  await replies();
}

export async function visit(host: number) {
  model().enterWebCastTos(host);
  await replies();
}
