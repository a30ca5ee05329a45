/**
 * Reads and writes numbers, texts and raw bytes in one buffer with a single position for both.
 * Reads go through take, which refuses to pass the end of the content, and writes through put,
 * which enlarges the buffer when needed. The position stays between 0 and size, and size never
 * exceeds the length of data. Numbers are big-endian unless littleEndian is set.
 */
const decoder = new TextDecoder();
const encoder = new TextEncoder();

/** A growing buffer that is read and written at a position. */
export class Bytes {
  littleEndian = false;
  private data: Uint8Array;
  private view: DataView;
  private size: number;
  private at = 0;

  constructor(data?: ArrayBuffer | Uint8Array) {
    // Given data is used in place, not copied, so writes change the caller's bytes until the
    // buffer has to grow. Without data there is room for 64 bytes, but the size is 0.
    this.use(data instanceof Uint8Array ? data : new Uint8Array(data ?? new ArrayBuffer(64)));
    this.size = data ? data.byteLength : 0;
  }

  get pos() {
    return this.at;
  }
  set pos(pos: number) {
    this.at = Math.max(0, Math.min(pos, this.size));
  }

  get length() {
    return this.size;
  }
  set length(length: number) {
    this.reserve(length);
    // Bytes behind the end may be left from before a clear or a cut, so they are zeroed when they
    // become content.
    if (length > this.size) this.data.fill(0, this.size, length);
    this.size = length;
    // Goes through the setter, which pulls the position back if the content has become shorter.
    this.pos = this.at;
  }

  get available() {
    return this.size - this.at;
  }

  /** What has been written so far; good until the next write. */
  get bytes() {
    return this.data.subarray(0, this.size);
  }

  /**
   * Keeps the buffer and its old bytes for the next use; only the size and the position go back to
   * 0.
   */
  clear() {
    this.size = this.at = 0;
  }

  readUint8() {
    return this.view.getUint8(this.take(1));
  }
  readInt16() {
    return this.view.getInt16(this.take(2), this.littleEndian);
  }
  readUint16() {
    return this.view.getUint16(this.take(2), this.littleEndian);
  }
  readInt32() {
    return this.view.getInt32(this.take(4), this.littleEndian);
  }
  readFloat64() {
    return this.view.getFloat64(this.take(8), this.littleEndian);
  }

  /** A text behind its 16-bit length. */
  readText() {
    const length = this.readUint16();
    const start = this.take(length);
    return length ? decoder.decode(this.data.subarray(start, start + length)) : '';
  }

  readBytes(length: number) {
    const start = this.take(length);
    // A copy, which later writes leave alone, unlike the view that bytes returns.
    return this.data.slice(start, start + length);
  }

  writeUint16(value: number) {
    const at = this.put(2);
    this.view.setUint16(at, value, this.littleEndian);
  }
  writeInt32(value: number) {
    const at = this.put(4);
    this.view.setInt32(at, value, this.littleEndian);
  }
  writeFloat64(value: number) {
    const at = this.put(8);
    this.view.setFloat64(at, value, this.littleEndian);
  }

  writeText(text: string) {
    const utf8 = encoder.encode(text);
    // The length must fit into 16 bits. It counts UTF-8 bytes, not characters, and is checked
    // before anything is written.
    if (utf8.length > 0xffff) throw new RangeError(`A text of ${utf8.length} bytes is too long`);
    this.writeUint16(utf8.length);
    this.writeBytes(utf8);
  }

  writeBytes(data: Uint8Array | Bytes, start = 0, length?: number) {
    const source = data instanceof Bytes ? data.bytes : data;
    // Taken before put: if data is this same object and the buffer is replaced, part still refers
    // to the old one with its bytes intact.
    const part = source.subarray(start, length === undefined ? undefined : start + length);
    const at = this.put(part.length);
    this.data.set(part, at);
  }

  private take(count: number) {
    const start = this.at;
    // Thrown before the position moves, so a failed read leaves it where it was.
    if (start + count > this.size) throw new RangeError(`${count} bytes wanted, ${this.available} left`);
    this.at = start + count;
    return start;
  }

  /** Makes room and returns where it begins. Call it first: it may replace `data` and `view`. */
  private put(count: number) {
    const start = this.at;
    const end = start + count;
    this.reserve(end);
    this.at = end;
    // Writing over earlier content does not change the size: 4 bytes at position 2 of 10 leave it
    // at 10, at position 8 they make it 12.
    if (end > this.size) this.size = end;
    return start;
  }

  private reserve(length: number) {
    if (length <= this.data.length) return;
    const old = this.data;
    // At least doubles, so that many small writes seldom copy: when 65 bytes are needed, 64 become
    // 128.
    this.use(new Uint8Array(Math.max(length, old.length * 2)));
    this.data.set(old);
  }

  private use(data: Uint8Array) {
    this.data = data;
    // The offset matters when data is a section of a larger buffer; without it the view would
    // begin at that buffer's start.
    this.view = new DataView(data.buffer, data.byteOffset, data.byteLength);
  }
}
