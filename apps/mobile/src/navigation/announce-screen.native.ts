/** On devices, the system announces new screens. */
export const announceScreen = () => {};
export const stopAnnouncing = () => {};
