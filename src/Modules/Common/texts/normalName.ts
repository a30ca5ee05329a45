/** A name as the server keeps it: without signs that nobody sees. */
export const normalName = (name: string) =>
  name
    .normalize()
    .replace(/[\p{Cc}\p{Default_Ignorable_Code_Point}\u2800\ufff9-\ufffc]/gu, '')
    .trim();

/** Some signs look like others: a wide blank like a narrow one, the radical ⼀ like the number 一. */
export const looksLike = (one: string, other: string) =>
  normalName(one).normalize('NFKC') === normalName(other).normalize('NFKC');
