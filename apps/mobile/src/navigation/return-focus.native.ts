/** The system sees to it. */
export const returnFocus = () => {};
