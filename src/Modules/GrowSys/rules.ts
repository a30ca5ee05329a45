/** Entries of `MainUI`. */
export const fashionEntry = 205;
export const titleEntry = 206;

export const highestStar = 5;

/** In place of an id: the whole list has changed. */
export const all = -1;

/** The fields of `p_attr` for the effects 1 to 6. */
export const skillFields = ['meili', 'caiyi', 'kongchang', 'jiaoji', 'yunying', 'gongguan'];
export const skillLabels = ['魅力', '才艺', '控场', '交际', '运营', '公关'];
