import { type Button, set } from '../../../engine';
import { buttonSkins } from './buttonSkins';

const putOn = { label: '穿戴', ...buttonSkins.main };
const takeOff = { label: '卸下', ...buttonSkins.other };

/** The button that puts on what is chosen takes it off while it is worn. */
export const showWorn = (button: Button, isWorn: boolean) => set(button, isWorn ? takeOff : putOn);
