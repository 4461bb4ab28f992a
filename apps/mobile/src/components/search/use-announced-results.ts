import { useTranslation } from '@korvane/translations';
import { useAnnounced } from '../../controls/use-announced';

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
  useAnnounced(isFound ? t('search:results_shown', { count, query }) : undefined);
};
