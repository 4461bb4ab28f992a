import type { MentionType } from '@korvane/delta';
import { useQueryClient } from '@korvane/query';
import { Logger, useDebounce } from '@korvane/utils';
import { useRef, useState } from 'react';
import type { SuggestionOption } from './mention-record';
import { SUGGESTION_LISTS } from './suggestion-lists';

const PAGE_SIZE = 10;

interface Found {
  /** The search to which the options belong. */
  keyword?: string;
  count: number;
  options: readonly SuggestionOption[];
}

const NOTHING: Found = { count: 0, options: [] };

/** Loads suggestions for a mention. Only the answer to the latest search is used. */
export const useSuggestions = (type: MentionType, keyword: string) => {
  const client = useQueryClient();
  const { load, threshold } = SUGGESTION_LISTS[type];
  const [found, setFound] = useState(NOTHING);
  const [isFetchMore, setFetchMore] = useState(false);
  const request = useRef<object>(null);

  /** Ignores the answer if another search has started in the meantime. */
  const ask = async (search: string, offset: number, show: (page: typeof NOTHING) => void) => {
    const own = {};
    request.current = own;
    setFetchMore(offset > 0);
    const variables = { search, limit: PAGE_SIZE, offset };
    const page = await load(client, variables).catch((error: unknown) => void Logger.error(error));
    if (request.current !== own) return;
    request.current = null;
    setFetchMore(false);
    if (page) show(page);
  };

  useDebounce(keyword, (search) => {
    if (search.length < threshold) return;
    ask(search, 0, (page) => setFound({ ...page, keyword: search }));
  });

  const onEndReached = () => {
    const { keyword: search, count, options } = found;
    if (search === undefined || request.current || options.length >= count) return;
    ask(search, options.length, (page) =>
      // A page without results is the last one, even if the total is higher.
      setFound({
        ...found,
        count: page.options.length > 0 ? count : options.length,
        options: [...options, ...page.options],
      }),
    );
  };

  const getOptions = () => {
    if (keyword.length < threshold) return NOTHING.options;
    if (found.keyword === keyword) return found.options;
    // Until the new answer arrives, the previous options are filtered by the new text.
    return found.options.filter((option) => isNamed(option, keyword));
  };

  return {
    options: getOptions(),
    isFetchMore,
    onEndReached,
    /** Hides the options until the text changes. */
    clear: () => setFound(NOTHING),
  };
};

const isNamed = ({ names }: SuggestionOption, keyword: string) =>
  names.some((name) => name?.toLowerCase().includes(keyword.toLowerCase()));
