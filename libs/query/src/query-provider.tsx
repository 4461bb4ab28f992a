import { ApolloProvider } from '@apollo/client/react';
import { createContext, type ReactNode, useContext } from 'react';
import { GraphqlClient } from './graphql-client';
import { QueryClient } from './query-client';

const QueryClientContext = createContext<QueryClient | null>(null);

type Props = { queryClient: QueryClient; children: ReactNode };

/** Makes one `QueryClient` available to everything below it. */
export const QueryProvider = ({ queryClient, children }: Props) => (
  <ApolloProvider client={queryClient.getGraphqlClient()}>
    <QueryClientContext value={queryClient}>{children}</QueryClientContext>
  </ApolloProvider>
);

let clientOutside: QueryClient | undefined;

/** Outside of any provider there is a client too, of an API under the page's own address. */
export const useQueryClient = () => {
  const provided = useContext(QueryClientContext);
  if (provided) return provided;
  clientOutside ??= new QueryClient(new GraphqlClient('/'));
  return clientOutside;
};

export const useQueryClientCache = () => useQueryClient().getCache();
