/** Forgets which posts this person has seen; none are counted yet. */
export const clearActivityTrackers = () => {};
