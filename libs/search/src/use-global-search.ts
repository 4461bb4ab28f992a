import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useQuery } from '@korvane/query';
import { useDebounce } from '@korvane/utils';
import { useState } from 'react';
import { GLOBAL_SEARCH } from './documents/search';
import type { GlobalSearchQuery, InstrumentSearchFragment } from './generated';
import { SearchSection } from './sections';

const LIMIT = 5;

type Options = {
  initialSearch?: string;
  sections: readonly SearchSection[];
  /** For callers whose text comes with every keystroke. */
  debounceMs?: number;
  variables?: { limit?: number; categories?: InstrumentCategoryEnum[] };
};

export interface SearchResults {
  [SearchSection.INSTRUMENTS]: readonly InstrumentSearchFragment[];
}

interface Answer {
  text: string;
  data?: GlobalSearchQuery;
}

const NOTHING_ASKED: Answer = { text: '' };

/**
 * Finds a few things of every section. Only the newest text counts: while its answer is under way
 * the last results stay, and without a text there are none.
 */
export const useGlobalSearch = ({
  initialSearch = '',
  sections,
  debounceMs = 0,
  variables,
}: Options) => {
  const [searchInput, setSearchInput] = useState(initialSearch);
  const [wanted, setWanted] = useState(initialSearch);
  const text = useDebounce(wanted, undefined, { delay: debounceMs });
  const isSettled = text === wanted;
  const limit = variables?.limit ?? LIMIT;
  const { data, error, loading, refetch } = useQuery(GLOBAL_SEARCH, {
    variables: { ...variables, limit, text },
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'all',
    skip: !wanted || !isSettled || !sections.includes(SearchSection.INSTRUMENTS),
  });

  const [answer, setAnswer] = useState(NOTHING_ASKED);
  const newest = getNewest({ wanted, isSettled, data, loading }) ?? answer;
  if (newest.text !== answer.text || newest.data !== answer.data) setAnswer(newest);

  return {
    searchInput,
    searchLoading: !isSettled || loading,
    searchResults: {
      // The cache holds one list for every limit.
      instruments: newest.data?.searchInstruments?.results.slice(0, limit) ?? [],
    } satisfies SearchResults,
    /** What these results answer. */
    lastHandledSearchInput: newest.text,
    /** There is no answer, and why. */
    searchError: isSettled && wanted ? error : undefined,
    retrySearch: () => void refetch(),
    /** Changes the text without searching for it. */
    setSearchInput,
    handleSearchInput(input: string | null | undefined) {
      setSearchInput(input ?? '');
      setWanted(input ?? '');
    },
  };
};

const getNewest = ({
  wanted,
  isSettled,
  data,
  loading,
}: {
  wanted: string;
  isSettled: boolean;
  data: GlobalSearchQuery | undefined;
  loading: boolean;
}): Answer | undefined => {
  if (!wanted) return NOTHING_ASKED;
  return isSettled && (data || !loading) ? { text: wanted, data } : undefined;
};
