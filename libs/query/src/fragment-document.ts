import type { DocumentNode, TypedDocumentNode } from '@apollo/client';
import { type FragmentDefinitionNode, Kind, visit } from 'graphql';

export type FragmentDocument<Data> = DocumentNode | TypedDocumentNode<Data>;

/**
 * The main fragment of a document: the one with this name, or the one that no other fragment
 * spreads.
 */
export const getOwnFragment = (document: DocumentNode, name?: string): FragmentDefinitionNode => {
  const spread = new Set<string>();
  visit(document, { FragmentSpread: (node) => void spread.add(node.name.value) });
  const fragment = document.definitions
    .filter((definition) => definition.kind === Kind.FRAGMENT_DEFINITION)
    .find((definition) =>
      name ? definition.name.value === name : !spread.has(definition.name.value),
    );
  if (!fragment) throw new Error(`The document holds no fragment ${name ?? 'of its own'}`);
  return fragment;
};

const ownNames = new WeakMap<DocumentNode, string>();

/** The name of a document's main fragment. Cached, because lists need it for every row. */
export const getOwnFragmentName = (document: DocumentNode): string => {
  const name = ownNames.get(document) ?? getOwnFragment(document).name.value;
  ownNames.set(document, name);
  return name;
};
