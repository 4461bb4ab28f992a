/** Forgets which advertisements this person has seen; none are shown yet. */
export const clearAdTrackers = () => {};

/** The time in which an advertisement counts as seen once. */
export const adSession = { new() {} };
