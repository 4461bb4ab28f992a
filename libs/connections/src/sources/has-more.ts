import type { GetPortfolioImportOptionsQueryVariables } from '@korvane/gql';
import { makeVar } from '@korvane/query';

type Variables = Partial<GetPortfolioImportOptionsQueryVariables> | null | undefined;

/** The next page of each list of providers, by the key of the list. 0 after the last page. */
export const hasMore = makeVar<Readonly<Record<string, number>>>({});

/** Returns the same key for all pages of a list. */
export const buildHasMoreKey = (variables: Variables) => {
  const { category, location, search, type } = variables ?? {};
  return [category, location, search, type].filter(Boolean).join('_');
};
