/*
 * Asks for the translation of an activity in the languages given by the operation, leaving the
 * fields of the translation to BaseActivityTranslatedContent.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { ActivityTranslatedContentFragment } from '../types';
import BASE_ACTIVITY_TRANSLATION_CONTENT from './BASE_ACTIVITY_TRANSLATION_CONTENT';

/**
 * The variable languages is used but can't be declared in a fragment, so each operation that
 * spreads this one has to declare it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"ActivityTranslatedContent"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"Activity"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"translated"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"languages"},"value":{"kind":"Variable","name":{"kind":"Name","value":"languages"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"FragmentSpread","name":{"kind":"Name","value":"BaseActivityTranslatedContent"}}]}}]}},
    BASE_ACTIVITY_TRANSLATION_CONTENT.definitions[0],
  ],
} as unknown as TypedDocumentNode<ActivityTranslatedContentFragment>;
