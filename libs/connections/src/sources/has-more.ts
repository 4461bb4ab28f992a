import type { GetPortfolioImportOptionsQueryVariables } from '@korvane/gql';
import { makeVar } from '@korvane/query';

type Variables = Partial<GetPortfolioImportOptionsQueryVariables> | null | undefined;

/** Whether a list of providers may have more pages, by the key of the list. */
export const hasMore = makeVar<Readonly<Record<string, boolean>>>({});

/** Returns the same key for all pages of a list. */
export const buildHasMoreKey = (variables: Variables) => {
  const { category, location, search, type } = variables ?? {};
  return [category, location, search, type].filter(Boolean).join('_');
};
