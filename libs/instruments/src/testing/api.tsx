import { GraphqlClient, QueryClient, QueryProvider } from '@korvane/query';
import { initI18n, resources } from '@korvane/translations';
import type { ReactNode } from 'react';
import { instrumentsCacheResolvers } from '../cache-resolvers';

initI18n({ lng: 'en', resources });

type Request = { operationName: string; variables: Record<string, unknown> };
type Answer = { data?: object; errors?: object[] };

/** An API that answers with this function, and what its requests were. Throwing cuts the line. */
export const setUpApi = (answer: (request: Request) => Answer | Promise<Answer>) => {
  const requests: Request[] = [];
  globalThis.fetch = jest.fn(async (_, init) => {
    const request: Request = JSON.parse(String(init?.body));
    requests.push(request);
    const text = JSON.stringify(await answer(request));
    const headers = { get: () => 'application/json' };
    return { status: 200, headers, text: async () => text } as never;
  });
  const client = new QueryClient(
    new GraphqlClient('/', { cacheResolvers: instrumentsCacheResolvers }),
  );
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryProvider queryClient={client}>{children}</QueryProvider>
  );
  return { client, requests, wrapper };
};
