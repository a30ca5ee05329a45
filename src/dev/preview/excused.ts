/** Whether a warning is no fault of a preview. */
export const isExcused = (warning: string) => warning.includes('GL Driver Message');
