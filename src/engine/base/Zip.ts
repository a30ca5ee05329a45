import { strFromU8, unzipSync } from 'fflate';

/** Reads texts out of a zip archive; each entry is unpacked when it is asked for. */
export class Zip {
  private archive: Uint8Array;

  constructor(bytes: ArrayBuffer | Uint8Array) {
    this.archive = bytes instanceof Uint8Array ? bytes : new Uint8Array(bytes);
  }

  read(entry: string): string | null {
    const found = unzipSync(this.archive, { filter: file => file.name === entry })[entry];
    return found ? strFromU8(found) : null;
  }
}

/** Throws for what is no whole archive. */
export function checkZip(bytes: Uint8Array) {
  unzipSync(bytes, { filter: () => false });
}
