/** Whether this process, and all that it starts, deals with the files for players: smaller ones, which take longer. */
export const isForSite = () => !!process.env.FOR_SITE;

export function dealWithSite() {
  process.env.FOR_SITE = 'yes';
}

/** Where the files lie that the game fetches. A game that is being worked on keeps its own while the site is built. */
export const gameFolder = () => (isForSite() ? '.build/site' : '.build/game');
