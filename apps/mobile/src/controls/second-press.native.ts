/**
 * Phones don't need this: a new screen slides in from the side, and a sheet ignores touches while
 * it moves.
 */
export const coverLastPress = () => {};
