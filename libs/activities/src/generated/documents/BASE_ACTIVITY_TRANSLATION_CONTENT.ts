/*
 * Lists the fields of one translated activity text: both languages, the content and its render
 * tree.
 */
import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import type { BaseActivityTranslatedContentFragment } from '../types';

/**
 * Spreads have to use the fragment name BaseActivityTranslatedContent, which differs from the
 * module's name. The render tree is a client field, so the API doesn't supply it.
 */
export default {
  kind: 'Document',
  definitions: [
    {"kind":"FragmentDefinition","name":{"kind":"Name","value":"BaseActivityTranslatedContent"},"typeCondition":{"kind":"NamedType","name":{"kind":"Name","value":"ActivityTranslatedContent"}},"selectionSet":{"kind":"SelectionSet","selections":[{"kind":"Field","name":{"kind":"Name","value":"source_lang"}},{"kind":"Field","name":{"kind":"Name","value":"target_lang"}},{"kind":"Field","name":{"kind":"Name","value":"translated_content"}},{"kind":"Field","name":{"kind":"Name","value":"translatedDeltaRenderTree"},"directives":[{"kind":"Directive","name":{"kind":"Name","value":"client"}}]}]}},
  ],
} as unknown as TypedDocumentNode<BaseActivityTranslatedContentFragment>;
