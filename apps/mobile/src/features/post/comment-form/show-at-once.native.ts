/** Devices write into their fields themselves, and show changes when they can. */
export const showAtOnce = (change: () => void) => change();
