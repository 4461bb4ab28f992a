import type { DocumentNode } from '@apollo/client';

/** The API's names of an operation's root fields, without their aliases. */
export const getRootFields = ({ definitions }: DocumentNode) =>
  definitions
    .flatMap((part) => (part.kind === 'OperationDefinition' ? part.selectionSet.selections : []))
    .flatMap((field) => (field.kind === 'Field' ? field.name.value : []));
