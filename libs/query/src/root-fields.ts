import type { DocumentNode } from '@apollo/client';

/** The API's names for what an operation asks for or changes. */
export const getRootFields = ({ definitions }: DocumentNode) =>
  definitions
    .flatMap((part) => (part.kind === 'OperationDefinition' ? part.selectionSet.selections : []))
    .flatMap((field) => (field.kind === 'Field' ? field.name.value : []));
