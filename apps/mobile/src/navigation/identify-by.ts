/**
 * Gives a screen an id made of these parameters, such as the symbol of an instrument. `navigate`
 * returns to an open screen with the same id, and otherwise opens a new one above.
 */
export const identifyBy =
  (...names: string[]) =>
  ({ params = {} }: { params?: object }): string =>
    names.map((name) => (params as Record<string, unknown>)[name]).join();
