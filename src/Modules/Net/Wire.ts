import type { BaseToSC } from './BaseToSC';

const decoder = new TextDecoder();

/** Reads the fields of a message body. The generated readers use `view` and `pos` directly. */
export class WireReader {
  view: DataView;
  pos = 0;

  constructor(readonly bytes: Uint8Array) {
    this.view = new DataView(bytes.buffer, bytes.byteOffset, bytes.length);
  }

  text(): string {
    const { bytes } = this;
    const start = this.pos + 2;
    const end = start + this.view.getUint16(this.pos);
    if (end > bytes.length) throw new RangeError('a text runs past the end');
    this.pos = end;
    if (end - start > 60) return decoder.decode(bytes.subarray(start, end));
    // Names are short: building them here takes a third of the time of a TextDecoder.
    let text = '';
    for (let i = start; i < end; i++) {
      const byte = bytes[i];
      if (byte < 0x80) text += String.fromCharCode(byte);
      else if (byte >= 0xe0 && byte < 0xf0 && i + 2 < end) {
        text += String.fromCharCode(((byte & 15) << 12) | ((bytes[++i] & 63) << 6) | (bytes[++i] & 63));
      } else return decoder.decode(bytes.subarray(start, end));
    }
    return text;
  }

  /** Starts a list and returns where it ends. */
  list(): number {
    const end = this.pos + 2 + this.view.getUint16(this.pos);
    if (end > this.bytes.length) throw new RangeError('a list runs past the end');
    this.pos += 2;
    return end;
  }

  /** The last element must end with its list. */
  endList(end: number) {
    if (this.pos !== end) throw new RangeError('a list ends inside an element');
  }

  Int32s(list: number[]) {
    const end = this.list();
    for (; this.pos < end; this.pos += 4) list.push(this.view.getInt32(this.pos));
    this.endList(end);
  }

  Int16s(list: number[]) {
    const end = this.list();
    for (; this.pos < end; this.pos += 2) list.push(this.view.getInt16(this.pos));
    this.endList(end);
  }

  longs(list: number[]) {
    const end = this.list();
    for (; this.pos < end; this.pos += 8) {
      list.push(this.view.getUint32(this.pos) * 4294967296 + this.view.getUint32(this.pos + 4));
    }
    this.endList(end);
  }

  strings(list: string[]) {
    const end = this.list();
    while (this.pos < end) list.push(this.text());
    this.endList(end);
  }

  present(): boolean {
    this.pos += 2;
    return this.view.getInt16(this.pos - 2) > 0;
  }
}

/** No list goes out as an empty one. */
type ListField<T> = readonly T[] | null | undefined;

/** Writes the fields of a message body into a buffer that grows and is used again. */
export class WireWriter {
  bytes = new Uint8Array(0);
  view: DataView;
  pos = 0;

  constructor(size = 4096) {
    this.resize(size);
  }

  private resize(size: number) {
    const bytes = new Uint8Array(size);
    bytes.set(this.bytes);
    this.bytes = bytes;
    this.view = new DataView(bytes.buffer);
  }

  /** Makes room, so that the fields of a fixed size need no check of their own. */
  need(size: number) {
    if (this.pos + size > this.bytes.length) this.resize(Math.max(this.bytes.length * 2, this.pos + size));
  }

  int8(value: number) {
    this.need(1);
    this.view.setInt8(this.pos++, value);
  }

  int16(value: number) {
    this.need(2);
    this.view.setInt16(this.pos, value);
    this.pos += 2;
  }

  int32(value: number) {
    this.need(4);
    this.view.setInt32(this.pos, value);
    this.pos += 4;
  }

  raw(bytes: Uint8Array) {
    this.need(bytes.length);
    this.bytes.set(bytes, this.pos);
    this.pos += bytes.length;
  }

  text(text: string | null | undefined) {
    text ??= '';
    this.need(2 + text.length * 3);
    const { bytes } = this;
    const start = this.pos + 2;
    let pos = start;
    for (let i = 0; i < text.length; i++) {
      let code = text.charCodeAt(i);
      if (code < 0x80) bytes[pos++] = code;
      else if (code < 0x800) {
        bytes[pos++] = 0xc0 | (code >> 6);
        bytes[pos++] = 0x80 | (code & 63);
      } else {
        if (code >= 0xd800 && code < 0xe000) {
          const point = text.codePointAt(i)!;
          if (point > 0xffff) {
            bytes[pos++] = 0xf0 | (point >> 18);
            bytes[pos++] = 0x80 | ((point >> 12) & 63);
            bytes[pos++] = 0x80 | ((point >> 6) & 63);
            bytes[pos++] = 0x80 | (point & 63);
            i++;
            continue;
          }
          code = 0xfffd; // half a character
        }
        bytes[pos++] = 0xe0 | (code >> 12);
        bytes[pos++] = 0x80 | ((code >> 6) & 63);
        bytes[pos++] = 0x80 | (code & 63);
      }
    }
    this.pos = pos;
    this.close(start);
  }

  /** Starts a list or a text; `close` writes its size in front. */
  open(): number {
    this.need(2);
    this.pos += 2;
    return this.pos;
  }

  close(start: number) {
    const size = this.pos - start;
    if (size > 0xffff) throw new RangeError(`${size} bytes do not fit into a list or text`);
    this.view.setUint16(start - 2, size);
  }

  Int32s(list: ListField<number>) {
    this.numbers(list, 4, (value, pos) => this.view.setInt32(pos, value));
  }

  Int16s(list: ListField<number>) {
    this.numbers(list, 2, (value, pos) => this.view.setInt16(pos, value));
  }

  longs(list: ListField<number>) {
    this.numbers(list, 8, (value, pos) => {
      this.view.setUint32(pos, value / 4294967296);
      this.view.setUint32(pos + 4, value);
    });
  }

  private numbers(list: ListField<number>, size: number, write: (value: number, pos: number) => void) {
    this.need(2 + (list?.length ?? 0) * size);
    const start = this.open();
    for (const value of list ?? []) {
      write(value, this.pos);
      this.pos += size;
    }
    this.close(start);
  }

  strings(list: ListField<string>) {
    const start = this.open();
    for (const text of list ?? []) this.text(text);
    this.close(start);
  }

  /** Marks a record as present or absent. */
  mark<T>(record: T | null | undefined): record is T {
    this.int16(record ? 1 : 0);
    return !!record;
  }

  written(): Uint8Array {
    return this.bytes.subarray(0, this.pos);
  }
}

/** By the id of the message. */
export type Readers = Record<number, (reader: WireReader) => BaseToSC>;
/** By the id, too. What is missing in a message goes out as 0, empty or absent. */
export type Writers = Record<number, Writer['write']>;

/** Declared as a method, so that the compiler accepts writers that take only their own class of message. */
interface Writer {
  write(writer: WireWriter, message: object): void;
}
