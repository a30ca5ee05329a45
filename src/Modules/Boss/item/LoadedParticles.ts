import { getInstance } from '../../../Common';
import { Loader } from '../../../Core/Loader/Loader';
import { type ParticleSetting, Particles } from '../../../engine';

/** Particles that load their own file, and give it back when they end. */
export class LoadedParticles extends Particles {
  private isLoading = true;

  /** `onLoaded` runs on a later frame, unless the file fails or the node has ended. */
  constructor(
    private readonly path: string,
    onLoaded: () => void,
  ) {
    super();
    getInstance(Loader).load(path, path, (setting: ParticleSetting | null) => {
      this.isLoading = false;
      if (this.destroyed) return this.giveBack();
      if (!setting) return;
      this.setting = setting;
      onLoaded();
    });
  }

  override destroy() {
    if (this.destroyed) return;
    super.destroy();
    if (!this.isLoading) this.giveBack();
  }

  private giveBack() {
    getInstance(Loader).clearResByGroup(this.path);
  }
}
