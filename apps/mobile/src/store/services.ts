import type { QueryClient } from '@korvane/query';
import type { AppStore } from './';
import type { Persistor } from './persistence';

/** For code outside of components. Each is set once, when the application starts. */
export const services = {} as {
  graphql: ReturnType<QueryClient['getGraphqlClient']>;
  store: AppStore;
  persistor: Persistor;
};
