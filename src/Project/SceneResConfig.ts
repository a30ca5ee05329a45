import { ConfigDictonary } from './ConfigDictonary';
import { addResources } from './resources';

/** What scenes need beyond their own layouts. */
export class SceneResConfig extends ConfigDictonary<string[]> {
  constructor() {
    super();
    addResources(this, { EmptyScene: [], SceneMain: ['MainUI'] });
  }
}
