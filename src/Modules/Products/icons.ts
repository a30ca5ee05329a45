/** For the `icon` of a row of `pd_Production`. */
export const getIconResPath = (icon = 'unknown.png') => `res/Image/ProductionIcon/${icon}`;
