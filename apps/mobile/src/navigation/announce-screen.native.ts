/** The system sees to it. */
export const announceScreen = () => {};
