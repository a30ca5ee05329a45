/** Up to `count` different whole numbers from 0 to `range` - 1, in random order. */
export function RandomCountInRange(range: number, count: number): number[] {
  const picked: number[] = [];
  for (let i = 0; picked.length < Math.min(range, count); i++) {
    let index = Math.round(Math.random() * range) % range;
    for (let next = i + 1; picked.includes(index); next++) index = next % range;
    picked.push(index);
  }
  return picked;
}
