import { SEARCH_SECTION_TO_TYPE, SearchSection } from '@korvane/search';
import { Analytics } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { type SearchedItem, TYPENAME_TO_CATEGORY } from '../../store/last-searches';
import { addLastSearched } from '../../store/tracking-slice';

type Options = {
  /** Where the search takes place, for analytics. Without it, no event is sent. */
  source?: string;
  search: string;
};

/** Sends an event for the selected result and adds it to the last searches. */
export const useReportChoice = ({ source, search }: Options) => {
  const dispatch = useDispatch();
  return (item: SearchedItem) => {
    const category = TYPENAME_TO_CATEGORY[item.__typename ?? ''];
    if (source) {
      const type = category && SEARCH_SECTION_TO_TYPE[category];
      Analytics.log(Analytics.EVENTS.SEARCH_RESULT_CLICKED, { type, source, term: search });
    }
    if (!category || category === SearchSection.ACTIVITIES) return;
    // Waits until the press is over, because the new order moves the rows.
    setTimeout(() => dispatch(addLastSearched(item)));
  };
};
