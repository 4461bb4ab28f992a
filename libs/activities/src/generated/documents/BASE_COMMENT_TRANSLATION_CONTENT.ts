/*
 * Asks for the translation of a comment, with both languages and the translated text.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseCommentTranslatedContentFragment } from '../types';

/**
 * Unlike its counterpart for activities, this fragment sits on the comment itself and includes the
 * translated field with its argument. An operation that spreads it therefore has to declare
 * languages.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseCommentTranslatedContent"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityComment"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"translated"},"arguments":[{"kind":"Argument","name":{"kind":"Name","value":"languages"},"value":{"kind":"Variable","name":{"kind":"Name","value":"languages"}}}],"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"source_lang"}},{"kind":"Field","name":{"kind":"Name","value":"target_lang"}},{"kind":"Field","name":{"kind":"Name","value":"translated_content"}}]}}]}},
  ],
} as unknown as TypedDocumentNode<BaseCommentTranslatedContentFragment>;
