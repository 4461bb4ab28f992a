/** What the compiler asks for in place of a text that it doesn't find. */
type Advice = 'This text is new or has changed: run `npm run generate`.';

/** Finds compiled documents by the text they were written as; an unknown text finds nothing. */
export const createLookup =
  <Documents extends Record<string, object>>(documents: Documents) =>
  <Text extends string>(
    source: Text extends keyof Documents ? Text : Advice,
  ): Text extends keyof Documents ? Documents[Text] : never =>
    (Object.hasOwn(documents, source) ? documents[source] : {}) as never;
