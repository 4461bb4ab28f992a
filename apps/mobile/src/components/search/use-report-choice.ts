import { SEARCH_SECTION_TO_TYPE, SearchSection } from '@korvane/search';
import { Analytics } from '@korvane/utils';
import { useDispatch } from 'react-redux';
import { type SearchedItem, TYPENAME_TO_CATEGORY } from '../../store/last-searches';
import { addLastSearched } from '../../store/tracking-slice';

type Options = {
  /** Names the place; without it nothing is reported. */
  source?: string;
  search: string;
};

/** Reports which result was chosen, and puts it in front of the last searches. */
export const useReportChoice = ({ source, search }: Options) => {
  const dispatch = useDispatch();
  return (item: SearchedItem) => {
    const category = TYPENAME_TO_CATEGORY[item.__typename ?? ''];
    if (source) {
      const type = category && SEARCH_SECTION_TO_TYPE[category];
      Analytics.log(Analytics.EVENTS.SEARCH_RESULT_CLICKED, { type, source, term: search });
    }
    if (!category || category === SearchSection.ACTIVITIES) return;
    // The list would change under the finger.
    setTimeout(() => dispatch(addLastSearched(item)));
  };
};
