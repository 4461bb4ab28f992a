/** On devices, the system restores the focus. */
export const returnFocus = () => {};
