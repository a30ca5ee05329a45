/*
 * Checks that red points on the icons go out, and come back, as the role's state changes on the
 * server.
 */
import { expect, test } from 'vitest';
import { addEnergy } from '../../server/areas/energy';
import { expel, guildOf } from '../../server/guild/world';
import { icons } from '../../src/Modules/Common/links/icons';
import { enterAsNewcomer, enterAsSample } from '../entry';
import { hasRedPoint } from '../game';

test('who is put out of the guild has nothing left to do there', async () => {
  const { role } = await enterAsSample();
  expect(await hasRedPoint(icons.Icon_Guild)).toBe(true);
  // The change is made on the server's side, so the client has to hear of it to drop the point.
  expel(guildOf(role)!, role.id, 0);
  expect(await hasRedPoint(icons.Icon_Guild)).toBe(false);
});

test('the stages call only while the energy is full', async () => {
  const { role } = await enterAsNewcomer(role => {
    role.server.rules.commands.level(role, 20);
    // The first story has been read, so that there is a fight to spend energy on.
    role.stars[1001] = 1;
  });
  expect(await hasRedPoint(icons.Icon_Stage)).toBe(true);
  // One point below full is enough to put the red point out, and giving it back lights it again.
  addEnergy(role, -1);
  expect(await hasRedPoint(icons.Icon_Stage)).toBe(false);
  addEnergy(role, 1);
  expect(await hasRedPoint(icons.Icon_Stage)).toBe(true);
});
