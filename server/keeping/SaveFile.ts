import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { GameServer } from '../GameServer';
import { hashedLocks } from './hashedLocks';
import { restore, store } from './state';

/** A game server that goes on where the file left off, and can be written back to it. */
export class SaveFile {
  readonly server: GameServer;
  private written = '';
  private lastFault = '';

  constructor(
    private readonly path: string,
    private readonly log: (trouble: Error | string) => void,
  ) {
    this.server = this.read() ?? this.newServer();
  }

  /** Writes, if anything has changed. When that fails, the file stays as it was. */
  save() {
    try {
      const text = store(this.server);
      if (text !== this.written) this.write(text);
      this.lastFault = '';
    } catch (error) {
      const fault = `The roles are NOT being saved to ${this.path}. ${error}`;
      if (fault !== this.lastFault) this.log(fault);
      this.lastFault = fault;
    }
  }

  private newServer() {
    return new GameServer({ seed: Date.now(), log: this.log, locksmith: hashedLocks });
  }

  private read(): GameServer | null {
    if (!existsSync(this.path)) return null;
    const server = this.newServer();
    try {
      return restore(server, readFileSync(this.path, 'utf8'));
    } catch (error) {
      const aside = `${this.path}.unreadable-${Date.now()}`;
      renameSync(this.path, aside);
      this.log(`${this.path} can't be read (${error}). It is set aside as ${aside}, and the server begins anew.`);
      return null;
    }
  }

  /** Whenever the process dies, the file is the old one or the new one. */
  private write(text: string) {
    const draft = `${this.path}.draft`;
    mkdirSync(dirname(this.path), { recursive: true });
    writeFileSync(draft, text, { mode: 0o600, flush: true });
    renameSync(draft, this.path);
    this.written = text;
  }
}
