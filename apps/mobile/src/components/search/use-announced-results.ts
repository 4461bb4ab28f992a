import { useTranslation } from '@korvane/translations';
import { useDebounce } from '@korvane/utils';
import { useAnnounced } from '../../controls/use-announced';

/** Longer than the pause in typing after which the searches begin. */
const SETTLING_MS = 500;

type Options = {
  query: string;
  /** The number of results on the screen. `NoSearchResults` announces that there are none. */
  count: number;
  loading: boolean;
};

/** Has a screen reader say how many results a search has brought. */
export const useAnnouncedResults = ({ query, count, loading }: Options) => {
  const { t } = useTranslation();
  const isFound = query && count > 0 && !loading;
  const text = isFound ? t('search:results_shown', { count, query }) : undefined;
  // While the user is typing, some lists still show the results for the text before.
  useAnnounced(useDebounce(text, undefined, { delay: SETTLING_MS }));
};
