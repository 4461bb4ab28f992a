/** Ends the conversation with the support on this device; there is none yet. */
export const intercomLogout = async (): Promise<void> => {};
