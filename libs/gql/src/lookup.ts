/** The compiler shows this type in its error message for an unknown text. */
type Advice = 'This text is new or has changed: run `npm run generate`.';

/** Finds compiled documents by their text. Returns an empty object for an unknown text. */
export const createLookup =
  <Documents extends Record<string, object>>(documents: Documents) =>
  <Text extends string>(
    source: Text extends keyof Documents ? Text : Advice,
  ): Text extends keyof Documents ? Documents[Text] : never =>
    (Object.hasOwn(documents, source) ? documents[source] : {}) as never;
