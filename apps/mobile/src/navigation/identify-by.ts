/**
 * For screens that show one thing of many, by the parameters that say which. Whoever goes to a thing
 * that is open returns to it; any other opens above it.
 */
export const identifyBy =
  (...names: string[]) =>
  ({ params = {} }: { params?: object }): string =>
    names.map((name) => (params as Record<string, unknown>)[name]).join();
