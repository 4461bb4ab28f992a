/** Forgets which advertisements this person has seen; none are shown yet. */
export const clearAdTrackers = () => {};

/** The time in which an advertisement counts as seen once. */
export const adSession = { new() {} };

/** What is advertised, in the place of a post; nothing is drawn yet. */
export const Ad = (_: { activity: object }) => null;
