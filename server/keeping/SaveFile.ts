import { existsSync, mkdirSync, readFileSync, renameSync, rmSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { GameServer } from '../GameServer';
import { hashedLocks } from './hashedLocks';
import { restore, store } from './state';

/** A game server that goes on where the file left off, and can be written back to it. */
export class SaveFile {
  readonly server: GameServer;
  private written = '';
  private lastFault = '';
  /** Names the process that writes the file: two would wipe out each other's roles. */
  private readonly claim: string;
  private isOurs: boolean;

  constructor(
    private readonly path: string,
    private readonly log: (trouble: Error | string) => void,
  ) {
    this.claim = `${path}.pid`;
    mkdirSync(dirname(path), { recursive: true });
    this.isOurs = this.take();
    this.server = (this.isOurs && this.read()) || this.newServer();
  }

  /** Writes, if anything has changed. When that fails, the file stays as it was. */
  save() {
    if (!this.isOurs) return;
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

  close() {
    this.save();
    if (this.isOurs) rmSync(this.claim, { force: true });
    this.isOurs = false;
  }

  private newServer() {
    return new GameServer({ seed: Date.now(), log: this.log, locksmith: hashedLocks });
  }

  private take(): boolean {
    const owner = existsSync(this.claim) ? Number(readFileSync(this.claim, 'utf8')) : 0;
    if (owner > 0 && owner !== process.pid && isRunning(owner)) {
      this.log(
        `Process ${owner} is using ${this.path}, says ${this.claim}. This server begins empty and saves nothing.`,
      );
      return false;
    }
    writeFileSync(this.claim, String(process.pid));
    return true;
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
    writeFileSync(draft, text, { mode: 0o600, flush: true });
    renameSync(draft, this.path);
    this.written = text;
  }
}

function isRunning(pid: number) {
  try {
    return process.kill(pid, 0);
  } catch {
    return false;
  }
}
