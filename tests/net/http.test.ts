import { expect, test } from 'vitest';
import { adapters, clock } from '../../src/engine';
import { answer, fresh } from '../../src/engine/testing';
import { Http, type HttpResult } from '../../src/Modules/Net/Http';

test('a request tells its outcome once, and nothing after its disposal', () => {
  fresh();
  const posted: string[][] = [];
  const { request } = adapters;
  adapters.request = (...args) => {
    posted.push(args[4]);
    request(...args);
  };
  const told: HttpResult[] = [];
  const listen = (url: string) => new Http().post(url, 'a=1', 'text/plain', null, result => told.push(result));
  listen('http://a');
  listen('http://b');
  listen('http://c').Dispose();
  new Http().get('http://d');
  answer('http://a', 'ok');
  answer('http://b', null);
  answer('http://c', 'late');
  answer('http://d', 'unheard');
  clock.step();
  expect(told).toEqual([
    { state: 200, data: 'ok' },
    { state: 500, msg: expect.any(String) },
  ]);
  expect(posted[0]).toEqual(['content-type', 'text/plain']);
});
