import { CommunityTopField, useCommunityTop } from '@korvane/instruments';
import { uniqBy } from 'es-toolkit/array';
import type { SearchResult } from '../../../../components/search/SearchList';
import {
  selectLastSearchedInstruments,
  useTrackingSelector,
} from '../../../../store/selectors/tracking';

/** Instruments suggested without a search: the last searched ones, then popular ones. */
export const useRecommendations = (field: CommunityTopField = CommunityTopField.STOCK) => {
  const lastSearches = useTrackingSelector(selectLastSearchedInstruments) as SearchResult[];
  const { fieldsResults } = useCommunityTop({ fields: [field] });
  const popular: readonly SearchResult[] = fieldsResults?.[field] ?? [];
  return uniqBy([...lastSearches, ...popular], ({ symbol }) => symbol);
};
