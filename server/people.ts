/** Other players of the sample world. */
export interface Person {
  role_id: number;
  name: string;
  sex: 1 | 2;
  level: number;
  vip: number;
  power: number;
  /** A row of `fashion`. */
  fashion: number;
  online: boolean;
}

const person = (
  role_id: number,
  name: string,
  sex: 1 | 2,
  level: number,
  vip: number,
  power: number,
  fashion: number,
  online = true,
): Person => ({ role_id, name, sex, level, vip, power, fashion, online });

export const people = [
  person(10002, '小满同学', 2, 42, 4, 141000, 2),
  person(10003, '阿野不睡觉', 1, 38, 2, 117500, 1003),
  person(10004, '林深见鹿', 2, 45, 5, 168200, 1),
  person(10005, '深夜电台', 1, 33, 0, 86400, 1002, false),
  person(10006, '栀子汽水', 2, 40, 3, 126900, 1004),
  person(10007, '大壮唱歌', 1, 29, 1, 64300, 1001, false),
  person(10008, '鱼丸粗面', 2, 36, 2, 102800, 3),
  person(10009, '北城以北', 1, 48, 6, 203500, 5),
];

/** The row of `CreateRole` with a person's portrait. */
export const heroOf = ({ sex }: Pick<Person, 'sex'>) => (sex === 1 ? 10001 : 20001);
