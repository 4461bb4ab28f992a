import { Toast, useDebounce } from '@korvane/utils';
import { uniqBy } from 'es-toolkit/array';
import { useRef, useState } from 'react';
import { type Gif, searchGifs } from './search-gifs';

const PER_PAGE = 12;
/** Searched for while the field is empty. */
const DEFAULT_SEARCH = 'economy';

interface Found {
  /** The search to which the list belongs. */
  text: string;
  list: Gif[];
  /** The total number of results; -1 before the first answer. */
  count: number;
  /** The number of loaded pages. */
  page: number;
  loading: boolean;
  error: boolean;
}

const NOTHING: Found = { text: '', list: [], count: -1, page: 0, loading: true, error: false };

/** Searches for GIFs while the user types, page by page. */
export const useGiphy = () => {
  const [search, setSearch] = useState('');
  const [found, setFound] = useState(NOTHING);
  const newest = useRef<object>(null);

  const load = (text: string, page: number) => {
    const request = {};
    newest.current = request;
    const settle = (change: (before: Found) => Partial<Found>) => {
      // Ignores the answer to an older request.
      if (newest.current !== request) return;
      setFound((before) => ({ ...before, loading: false, ...change(before) }));
    };
    setFound((before) => ({ ...before, loading: true, error: false }));
    searchGifs({ text: text || DEFAULT_SEARCH, offset: page * PER_PAGE, limit: PER_PAGE }).then(
      ({ data, pagination }) =>
        settle(({ list }) => {
          const all = page === 0 ? data : uniqBy([...list, ...data], ({ id }) => id);
          // The service's total is higher than the number of GIFs that it returns.
          const count = data.length === 0 ? all.length : pagination.total_count;
          return { text, list: all, count, page: page + 1 };
        }),
      () =>
        settle(() => {
          Toast.error();
          return { error: true };
        }),
    );
  };
  useDebounce(search, (text) => load(text, 0));

  const { text, list, count, page, loading } = found;
  return {
    found,
    search,
    handleChange: setSearch,
    fetchMore() {
      if (!loading && list.length < count) load(text, page);
    },
    retry: () => load(search, 0),
  };
};
