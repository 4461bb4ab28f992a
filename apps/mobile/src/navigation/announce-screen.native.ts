/** The system sees to it. */
export const announceScreen = () => {};
export const stopAnnouncing = () => {};
