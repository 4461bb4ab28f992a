import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import { answerRequests, type Request } from '@korvane/query/testing';
import { initI18n, resources } from '@korvane/translations';
import type { ReactNode } from 'react';
import { instrumentsCacheResolvers } from '../cache-resolvers';

initI18n({ lng: 'en', resources });

type Answer = { data?: object; errors?: object[] };

/** An API that answers with this function, and what its requests were. Throwing cuts the line. */
export const setUpApi = (answer: (request: Request) => Answer | Promise<Answer>) => {
  const requests = answerRequests(answer);
  const client = new QueryClient(
    new GraphqlClient('/', { cacheResolvers: instrumentsCacheResolvers }),
  );
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryProvider queryClient={client}>{children}</QueryProvider>
  );
  return { client, requests, wrapper };
};
