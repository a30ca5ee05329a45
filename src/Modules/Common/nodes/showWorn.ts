import { type Button, set } from '../../../engine';

const putOn = { label: '穿戴', skin: 'Common/btn_rose.png' };
const takeOff = { label: '卸下', skin: 'Common/btn_sky.png' };

/** The button that puts on what is chosen takes it off while it is worn. */
export const showWorn = (button: Button, isWorn: boolean) => set(button, isWorn ? takeOff : putOn);
