/** The server counts attributes and effects in ten-thousandths. */
export const effDefaultRate = 0.0001;
