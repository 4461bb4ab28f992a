import { ApolloProvider } from '@apollo/client/react';
import { createContext, type ReactNode, useContext } from 'react';
import { GraphqlClient } from './graphql-client';
import { QueryClient } from './query-client';

const QueryClientContext = createContext<QueryClient | null>(null);

type Props = { queryClient: QueryClient; children: ReactNode };

/** Provides the `QueryClient` to the components below. */
export const QueryProvider = ({ queryClient, children }: Props) => (
  <ApolloProvider client={queryClient.getGraphqlClient()}>
    <QueryClientContext value={queryClient}>{children}</QueryClientContext>
  </ApolloProvider>
);

let defaultClient: QueryClient | undefined;

/** Without a provider, this is a client for an API at the page's own address. */
export const useQueryClient = () => {
  const provided = useContext(QueryClientContext);
  if (provided) return provided;
  defaultClient ??= new QueryClient(new GraphqlClient('/'));
  return defaultClient;
};

export const useQueryClientCache = () => useQueryClient().getCache();
