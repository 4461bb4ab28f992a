import type { DocumentNode } from '@apollo/client';
import { visit } from 'graphql';

const documents = new WeakMap<DocumentNode, DocumentNode>();

/**
 * Removes `@client` fields from a document. For answers that are stored later, Apollo would add
 * them as null, and these nulls would overwrite the values in the cache.
 */
export const withoutClientFields = <Document extends DocumentNode>(document: Document) => {
  const known = documents.get(document);
  if (known) return known as Document;
  const stripped: Document = visit(document, {
    Field: ({ directives }) =>
      directives?.some(({ name }) => name.value === 'client') ? null : undefined,
  });
  documents.set(document, stripped);
  return stripped;
};
