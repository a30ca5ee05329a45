/** Milliseconds in which a bad line crosses the stage. */
export const badFlight = 5000;
/** So many later, the host's client reports that it got through: a tap in time has reached the server by then. */
export const reportDelay = 3000;
