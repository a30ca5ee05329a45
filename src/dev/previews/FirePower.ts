/*
 * Opens the page by its icon, and the list by one more tap after a wait. The server's time is set
 * first for each entry.
 */
import { icons } from '../../Modules/Common/links/icons';
import { pass, previews, touch, touchIcon } from '../preview';

const open = () => touchIcon(icons.Icon_FirePower);

async function openList() {
  await open();
  await pass(1);
  await touch('火热直播间');
}

export default previews({
  rules: { before: ({ server }) => server.setTime(20), show: open },
  parties: { before: ({ server }) => server.setTime(20), show: openList },
  noParties: { before: ({ server }) => server.setTime(18, 56), show: openList },
});
