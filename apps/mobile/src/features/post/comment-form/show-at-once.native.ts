/** On phones, the text field holds its text itself, so React can update it later. */
export const showAtOnce = (change: () => void) => change();
