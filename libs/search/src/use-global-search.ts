import type { InstrumentCategoryEnum } from '@korvane/gql';
import {
  type DocumentNode,
  type OperationVariables,
  type TypedDocumentNode,
  useQuery,
} from '@korvane/query';
import { useDebounce } from '@korvane/utils';
import { useState } from 'react';
import { GLOBAL_SEARCH, GLOBAL_SEARCH_ACTIVITIES } from './documents/search';
import type { InstrumentSearchFragment, ProfileSearchFragment } from './generated';
import { SearchSection } from './sections';
import type { FoundActivity } from './use-section-search';

const LIMIT = 5;

type Options = {
  initialSearch?: string;
  sections: readonly SearchSection[];
  /** For callers that pass every keystroke. */
  debounceMs?: number;
  variables?: { limit?: number; categories?: InstrumentCategoryEnum[] };
};

export interface SearchResults {
  [SearchSection.INSTRUMENTS]: readonly InstrumentSearchFragment[];
  [SearchSection.PROFILES]: readonly ProfileSearchFragment[];
  [SearchSection.ACTIVITIES]: readonly FoundActivity[];
}

/**
 * Finds the first results of every section. Only the newest text counts. The last results stay
 * until its answer has arrived, and without a text there are none.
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
  const includeInstruments = sections.includes(SearchSection.INSTRUMENTS);
  const includeProfiles = sections.includes(SearchSection.PROFILES);

  const found = useNewestAnswer(GLOBAL_SEARCH, {
    variables: { ...variables, includeInstruments, includeProfiles, limit, text },
    isAsked: includeInstruments || includeProfiles,
    wanted,
  });
  const posts = useNewestAnswer(GLOBAL_SEARCH_ACTIVITIES, {
    variables: { limit: LIMIT, text },
    isAsked: sections.includes(SearchSection.ACTIVITIES),
    wanted,
  });

  return {
    searchInput,
    searchLoading: !isSettled || found.loading || posts.loading,
    searchResults: {
      // The cache has one list for all limits, so it can be longer.
      instruments: found.data?.searchInstruments?.results.slice(0, limit) ?? [],
      profiles: found.data?.getProfiles?.results.slice(0, limit) ?? [],
      activities: posts.data?.getActivities?.results?.slice(0, LIMIT) ?? [],
    } satisfies SearchResults,
    /** The text that these results belong to. */
    lastHandledSearchInput: found.text,
    /** Why there is no answer. */
    searchError: found.error ?? posts.error,
    retrySearch() {
      if (found.error) found.refetch();
      if (posts.error) posts.refetch();
    },
    /** Changes the text without searching for it. */
    setSearchInput,
    handleSearchInput(input: string | null | undefined) {
      setSearchInput(input ?? '');
      setWanted(input ?? '');
    },
  };
};

type Question<Variables> = {
  variables: Variables & { text: string };
  /** The current text. The one in `variables` follows when typing has paused. */
  wanted: string;
  isAsked: boolean;
};

const useNewestAnswer = <Data, Variables extends OperationVariables>(
  document: DocumentNode | TypedDocumentNode<Data, Variables>,
  { variables, wanted, isAsked }: Question<NoInfer<Variables>>,
) => {
  const isSettled = variables.text === wanted;
  const { data, error, loading, refetch } = useQuery<Data, Variables>(document, {
    variables,
    fetchPolicy: 'cache-and-network',
    errorPolicy: 'all',
    skip: !wanted || !isSettled || !isAsked,
    // Also if only a part has failed.
    retry: (): unknown => refetch(),
  });

  const [answer, setAnswer] = useState<Answer<Data>>(NOTHING_ASKED);
  const newest = getNewest({ wanted, isSettled, data, loading }) ?? answer;
  if (newest.text !== answer.text || newest.data !== answer.data) setAnswer(newest);
  return {
    ...newest,
    loading,
    error: isSettled && wanted ? error : undefined,
    refetch: () => void refetch(),
  };
};

interface Answer<Data> {
  text: string;
  data?: Data;
}

const NOTHING_ASKED = { text: '' };

type Progress<Data> = {
  wanted: string;
  isSettled: boolean;
  data: Data | undefined;
  loading: boolean;
};

const getNewest = <Data>({
  wanted,
  isSettled,
  data,
  loading,
}: Progress<Data>): Answer<Data> | undefined => {
  if (!wanted) return NOTHING_ASKED;
  return isSettled && (data || !loading) ? { text: wanted, data } : undefined;
};
