import type { DocumentNode, FieldNode, SelectionSetNode } from 'graphql';

/** The fields whose contents are objects, by their name in the answer. */
export type ObjectFields = Map<string, { field: FieldNode; inner: ObjectFields }>;

export const getAnswerName = ({ alias, name }: FieldNode) => (alias ?? name).value;

const known = new WeakMap<DocumentNode, ObjectFields>();

/** Finds the fields by their selections, because texts, numbers and free JSON have none. */
export const getObjectFields = (document: DocumentNode): ObjectFields => {
  const found = known.get(document);
  if (found) return found;
  const fields: ObjectFields = new Map();
  const fragments = new Map<string, SelectionSetNode>();
  for (const part of document.definitions) {
    if (part.kind === 'FragmentDefinition') fragments.set(part.name.value, part.selectionSet);
  }
  const add = (to: ObjectFields, selectionSet?: SelectionSetNode) => {
    for (const part of selectionSet?.selections ?? []) {
      if (part.kind === 'FragmentSpread') add(to, fragments.get(part.name.value));
      else if (part.kind === 'InlineFragment') add(to, part.selectionSet);
      else if (part.selectionSet) {
        const name = getAnswerName(part);
        // Several fragments can select different parts of the same field.
        const { inner } = to.get(name) ?? { inner: new Map() };
        to.set(name, { field: part, inner });
        add(inner, part.selectionSet);
      }
    }
  };
  for (const part of document.definitions) {
    if (part.kind === 'OperationDefinition') add(fields, part.selectionSet);
  }
  known.set(document, fields);
  return fields;
};
