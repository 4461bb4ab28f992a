import type { TypedDocumentNode } from '@graphql-typed-document-node/core';
import { getAuthorizationHeaderValue, keepEarlyAnswer } from '@korvane/query';
import { GRAPHQL_URL } from '../utils/config';
import type { Settings } from './settings';

/** Sends the same request as the application would. The application later uses this answer. */
export const requestEarly = async <Answer, Variables extends object>(
  document: TypedDocumentNode<Answer, Variables>,
  variables: Variables,
  { locale, token }: Settings,
): Promise<Answer | null> => {
  // The build replaces each document by its text.
  const query = document as unknown as string;
  const [, operationName = ''] = /^query (\w+)/.exec(query) ?? [];
  const identity = {
    'accept-language': locale,
    ...(token && { Authorization: getAuthorizationHeaderValue(token) }),
  };
  const answer = fetch(GRAPHQL_URL, {
    method: 'POST',
    headers: {
      accept: 'application/graphql-response+json,application/json;q=0.9',
      'content-type': 'application/json',
      'apollographql-client-name': 'mobile',
      'apollographql-client-version': process.env.APP_VERSION ?? '',
      ...identity,
    },
    body: JSON.stringify({ operationName, variables, query }),
  }).then((response) => (response.ok ? response.json() : Promise.reject(response.status)));
  keepEarlyAnswer({ operationName, variables, identity, answer });
  const { data } = await answer;
  return data;
};
