import { ApolloProvider } from '@apollo/client/react';
import { createContext, type ReactNode, useContext } from 'react';
import { GraphqlClient } from './graphql-client';
import { QueryClient } from './query-client';

const QueryClientContext = createContext(new QueryClient(new GraphqlClient('/')));

type Props = { queryClient: QueryClient; children: ReactNode };

/** Makes one `QueryClient` available to everything below it. */
export const QueryProvider = ({ queryClient, children }: Props) => (
  <ApolloProvider client={queryClient.getGraphqlClient()}>
    <QueryClientContext value={queryClient}>{children}</QueryClientContext>
  </ApolloProvider>
);

export const useQueryClient = () => useContext(QueryClientContext);
