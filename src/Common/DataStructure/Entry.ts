export class Entry<V = any> {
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
