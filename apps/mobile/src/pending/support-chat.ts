/** Ends the conversation with the support on this device; there is none yet. */
export const intercomLogout = async (): Promise<void> => {};

/** Opens the conversation with the support. Without a function there is none, and no way to it. */
export const useIntercomOpen = (): (() => void) | undefined => undefined;
