/** "/?preview" lists the previews, "/?preview=Mail" those of a feature; "/?preview=Mail.letter" shows one, alive. */
import { set, stage } from '../../engine';
import { previewNames, showPreview } from './run';

/**
 * The address decides between a list and one preview, and a failure is written over the page as
 * well as to the console.
 */
export async function openPreview() {
  const wanted = new URLSearchParams(location.search).get('preview') ?? '';
  try {
    const names = await previewNames(wanted);
    // A whole name comes back as the only entry, equal to what was asked. For "" or "Mail" the
    // first entry is longer, such as "Mail.letter", so the list is due.
    if (names[0] !== wanted) return list(names);
    await showPreview(wanted);
  } catch (error) {
    console.error(error);
    write('pre', String(error)).style.cssText =
      'position:fixed;top:0;white-space:pre-wrap;background:#2b1b4dd0;color:#fff';
  }
  // showPreview leaves time standing still; from here the game runs by itself. After an error too,
  // so that what was reached stays alive behind the message.
  stage.paused = false;
}

function list(names: string[]) {
  document.body.style.cssText = 'overflow:auto;touch-action:auto;user-select:text;font:16px/2 sans-serif;color:#fff';
  let row: HTMLElement | undefined;
  for (const name of names) {
    const [feature, state] = name.split('.');
    // The names come grouped by feature, so the title of the last row is enough to tell when a new
    // one must begin.
    if (row?.title !== feature) row = set(write('p', feature), { title: feature });
    row.style.margin = '8px 24px';
    const link = write('a', state, row);
    link.setAttribute('href', `?preview=${name}`);
    link.style.cssText = 'display:inline-block;margin-left:16px;color:#ffd76a';
  }
}

const write = (tag: string, textContent: string, parent = document.body) =>
  parent.appendChild(set(document.createElement(tag), { textContent }));
