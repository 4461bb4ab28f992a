import type { DocumentNode } from '@apollo/client';
import { visit } from 'graphql';

const documents = new WeakMap<DocumentNode, DocumentNode>();

/**
 * The document as the API knows it. The platform would answer the cache's own fields of a further page
 * with null, and store that.
 */
export const withoutClientFields = (document: DocumentNode): DocumentNode => {
  const known = documents.get(document);
  if (known) return known;
  const stripped: DocumentNode = visit(document, {
    Field: ({ directives }) =>
      directives?.some(({ name }) => name.value === 'client') ? null : undefined,
  });
  documents.set(document, stripped);
  return stripped;
};
