/**
 * The time of the current render, in milliseconds. React Compiler would keep the first result of
 * `Date.now()`, but it calls hooks in every render.
 */
export const useNow = () => Date.now();
