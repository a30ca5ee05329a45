export class Entry<V = unknown> {
  constructor(
    public key: string,
    public value: V,
  ) {}

  getKey() {
    return this.key;
  }

  getValue() {
    return this.value;
  }
}
