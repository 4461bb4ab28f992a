import type { GetPortfolioImportOptionsQueryVariables } from '@korvane/gql';
import { makeVar } from '@korvane/query';

type Variables = Partial<GetPortfolioImportOptionsQueryVariables> | null | undefined;

/** Whether the server may have more of a list of sources, by the list's key. */
export const hasMore = makeVar<Readonly<Record<string, boolean>>>({});

/** Pages of one list share a key. */
export const buildHasMoreKey = (variables: Variables) => {
  const { category, location, search, type } = variables ?? {};
  return [category, location, search, type].filter(Boolean).join('_');
};
