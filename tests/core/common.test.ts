/*
 * Pins down the behaviour of the common helpers, above all where it is looser or odder than one
 * would expect: singletons, dictionaries, equality and text formatting.
 */
import { expect, test } from 'vitest';
import {
  Dictionary,
  getInstance,
  hasInstance,
  ObjDictionary,
  ObjectUtil,
  Singleton,
  StringUtil,
} from '../../src/Common';

test('one instance for each class, whatever its name', () => {
  // Two different classes that are both called Twin, so instances kept by the bare class name
  // would be mixed up.
  const [first, second] = [1, 2].map(() => class Twin {});
  class Derived extends first {}
  const one = getInstance(first);
  expect(getInstance(first)).toBe(one);
  expect(getInstance(second)).not.toBe(one);
  expect(getInstance(Derived)).not.toBe(one);
  Singleton.remove(ObjectUtil.getClsName(first));
  expect(hasInstance(first)).toBe(false);
  expect(getInstance(first)).not.toBe(one);
});

test('a dictionary orders its keys and forgets what was removed', () => {
  const map = new Dictionary<any>().set('b', 0).set(2, false).set('a', 'x').set('1', null).set(7, 7);
  expect(map.toString()).toBe('{2:false,7:7,b:0,a:x}');
  expect(map.remove('b')).toBe(0);
  expect([map.get('b'), map.contain('b')]).toEqual([null, false]);
  // 2, 7 and a are left: the null under '1' does not count as an entry.
  expect(map.getCount()).toBe(3);
  map.set('b', 1);
  // A key that is set again after its removal returns to its old place, before a.
  expect(map.getEntrys().map(entry => entry.key)).toEqual(['2', '7', 'b', 'a']);
  expect(map.get('2')).toBe(false);
  expect(new Dictionary().set('a', [1]).equals(new Dictionary().set('a', ['1']).set('b', null))).toBe(true);
  const [key, other] = [{}, {}];
  expect(new ObjDictionary().set(key, 1).set(other, null).equals(new ObjDictionary().set(key, 1))).toBe(true);
});

// Arrays are compared item by item and loosely, plain objects by identity.
test.each([
  [1, '1', true],
  [[1, [2]], [1, ['2']], true],
  [{ a: 1 }, { a: 1 }, false],
  [null, {}, false],
  [null, undefined, true],
  ['ab', ['a', 'b'], false],
])('%j equals %j: %s', (a, b, equal) => {
  expect(ObjectUtil.isEquals(a, b)).toBe(equal);
});

// Arguments are filled in one after the other: '{1}{0}' first becomes '{1}{1}' and then '{0}{0}'.
// '$&' must arrive as it is, not as a replacement pattern.
test.each([
  [StringUtil.format('a{0}b{0}', 5), 'a5b5'],
  [StringUtil.format('{1}{0}', '{1}', '{0}'), '{0}{0}'],
  [StringUtil.format('{0}', '$&'), '$&'],
  [StringUtil.format('{0}{1}', null), 'null{1}'],
  [StringUtil.formatArry('{0}', null), '{0}'],
  [StringUtil.Str2ColorCode('<#>a<#00ff00>ok</>'), "<#>a<font color='#00ff00'>ok</font>"],
  [StringUtil.getDetailString({ a: [1, 2], b: null }), '{a:[0:1,1:2],b:}'],
  [StringUtil.GetInt64String(1e21), '1000000000000000000000'],
])('text %s', (text, expected) => {
  expect(text).toBe(expected);
});
