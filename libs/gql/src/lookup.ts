/** Finds compiled documents by the text they were written as; an unknown text finds nothing. */
export const createLookup =
  <Documents extends Record<string, object>>(documents: Documents) =>
  <Text extends string>(
    source: Text,
  ): Text extends keyof Documents ? Documents[Text] : Record<string, never> =>
    (Object.hasOwn(documents, source) ? documents[source] : {}) as never;
