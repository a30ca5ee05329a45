const hour = 3600;

/** When fire-power parties can be held, in seconds of the day. The countdown begins at `show`. */
export const firePowerHours = { show: 19 * hour - 300, open: 19 * hour, close: 23 * hour };
