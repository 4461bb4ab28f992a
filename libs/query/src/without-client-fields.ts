import type { DocumentNode } from '@apollo/client';
import { visit } from 'graphql';

const documents = new WeakMap<DocumentNode, DocumentNode>();

/**
 * The document as the API knows it. Where an answer isn't stored at once, the platform would give the
 * cache's own fields as null, and those would be stored with the rest.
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
