import type { QueryClient } from './query-client';

/**
 * For what outlasts its screen, but not its session. Returns a function that reads the value of the
 * current session, which `create` makes when it is first read.
 */
export const keepBySession = <Value>(create: () => Value) => {
  const values = new WeakMap<object, Value>();
  return (queryClient: QueryClient) => {
    const session = queryClient.getSession();
    const value = values.get(session) ?? create();
    values.set(session, value);
    return value;
  };
};
