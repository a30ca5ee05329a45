import { ConfigDictonary } from './ConfigDictonary';

/** Atlases go by their names, other files by their paths. */
export type Resources = [screen: Function, files: string[]][];

/** What screens need beyond their own layouts. */
export class ResConfig extends ConfigDictonary<string[]> {
  addResources(resources: Resources) {
    for (const [screen, files] of resources) this.set(screen, files.map(addressOf));
  }
}

const addressOf = (file: string) => (file.startsWith('res/') ? file : `res/atlas/${file}.atlas`);
