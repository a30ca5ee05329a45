import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { writeFile } from 'node:fs/promises';
import { dirname } from 'node:path';
import { GameServer } from '../GameServer';
import { hashedLocks } from './hashedLocks';
import { type RoleTexts, restore, store, storeInPieces } from './state';
import { turnBack } from './turnBack';

/** A game server that goes on where the file left off, and can be written back to it. */
export class SaveFile {
  readonly server: GameServer;
  private written = '';
  private readonly roleTexts: RoleTexts = new Map();
  private isWriting = false;
  private lastFault = '';

  constructor(
    private readonly path: string,
    private readonly log: (trouble: Error | string) => void,
    private readonly commands = true,
  ) {
    this.server = this.read() ?? this.newServer();
    // Later only what changes is looked at.
    storeInPieces(this.server, this.roleTexts);
  }

  /** Writes, if anything has changed. When that fails, the file stays as it was. */
  save() {
    try {
      const text = store(this.server);
      if (text !== this.written) this.write(text);
      this.lastFault = '';
    } catch (error) {
      this.complain(error);
    }
  }

  /** The same while the game goes on: it looks only at the roles that were touched, and doesn't wait for the disk. */
  async saveAside() {
    const { $touched } = this.server;
    if (this.isWriting || !($touched.size || this.lastFault)) return;
    this.isWriting = true;
    try {
      for (const role of $touched) this.roleTexts.delete(role);
      $touched.clear();
      // The stop may come while this is being written: it has a draft of its own.
      const draft = `${this.path}.next`;
      mkdirSync(dirname(this.path), { recursive: true });
      await writeFile(draft, storeInPieces(this.server, this.roleTexts), { mode: 0o600, flush: true });
      renameSync(draft, this.path);
      this.written = '';
      this.lastFault = '';
    } catch (error) {
      this.complain(error);
    }
    this.isWriting = false;
  }

  private complain(error: unknown) {
    const fault = `The roles are NOT being saved to ${this.path}. ${error}`;
    if (fault !== this.lastFault) this.log(fault);
    this.lastFault = fault;
  }

  private newServer() {
    const { log, commands } = this;
    const server = new GameServer({ seed: Date.now(), log, commands, locksmith: hashedLocks });
    // Not every zone that a machine can be told has a name.
    server.$world.zone = process.env.TZ || Intl.DateTimeFormat().resolvedOptions().timeZone;
    return server;
  }

  private read(): GameServer | null {
    if (!existsSync(this.path)) return null;
    // A file that can't be read may be sound. The server doesn't start then, or it would write over it.
    const text = readFileSync(this.path, 'utf8');
    try {
      const server = restore(this.newServer(), text);
      // A date that a developer has set holds until the stop.
      server.$world.timeAhead = 0;
      // Its days, weeks and hours go on, wherever it is started.
      process.env.TZ = server.$world.zone;
      turnBack(server);
      return server;
    } catch (error) {
      const aside = `${this.path}.unreadable-${Date.now()}`;
      renameSync(this.path, aside);
      this.log(`${this.path} can't be understood (${error}). It is set aside as ${aside}, and the server begins anew.`);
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
