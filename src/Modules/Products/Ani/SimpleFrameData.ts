import { Dictionary } from '../../../Common';

interface Track {
  target: number;
  keyframes: Record<string, { index: number; value: number }[]>;
}

/** What is read of an ".ani" file. */
export interface AniFile {
  child?: { compId?: number; props?: { name?: string } }[];
  animations?: { frameRate: number; nodes: Track[] }[];
}

/** The keyframes of one node, by property. */
export class SimpleFrameData {
  readonly frameRate: number;
  /** In rising order. */
  readonly frameKeyDic = new Dictionary<number[]>();
  readonly frameDataDic = new Dictionary<Dictionary<number>>();

  /** Without a name it takes the first track. `lastFrames`: where properties are cut short; below 0 leaves one out. */
  constructor(file: AniFile, nodeName: string | null, lastFrames: Record<string, number> = {}) {
    const { frameRate = 0, nodes = [] } = file.animations?.[0] ?? {};
    const compId = file.child?.find(({ props }) => props?.name === nodeName)?.compId;
    const track = nodeName ? nodes.find(({ target }) => target === compId) : nodes[0];
    this.frameRate = frameRate;
    for (const [property, keyframes] of Object.entries(track?.keyframes ?? {})) {
      const cut = keyframes.findIndex(({ index }) => index > (lastFrames[property] ?? Infinity));
      const kept = cut < 0 ? keyframes : keyframes.slice(0, cut);
      if (property === 'skin' || !kept.length) continue;
      const values = new Dictionary<number>();
      for (const { index, value } of kept) values.set(index, value);
      this.frameDataDic.set(property, values);
      this.frameKeyDic.set(
        property,
        kept.map(({ index }) => index).sort((a, b) => a - b),
      );
    }
  }

  msOf(frames: number) {
    return Math.floor((frames / this.frameRate) * 1000);
  }

  lastFrameOf(property: string): number | undefined {
    return this.frameKeyDic.get(property)?.at(-1);
  }
}
