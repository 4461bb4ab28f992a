import type { DocumentNode, TypedDocumentNode } from '@apollo/client';
import { type FragmentDefinitionNode, Kind, visit } from 'graphql';

export type FragmentDocument<Data> = DocumentNode | TypedDocumentNode<Data>;

/**
 * The fragment that a document is about: the one named, else the one that no other spreads. The
 * fragments it spreads itself may stand before it or behind.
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

/** The name of the fragment that a document is about. Lists ask for it once a row. */
export const getOwnFragmentName = (document: DocumentNode): string => {
  const name = ownNames.get(document) ?? getOwnFragment(document).name.value;
  ownNames.set(document, name);
  return name;
};
