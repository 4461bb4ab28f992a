import { SearchFailed } from '../../../components/search/NoSearchResults';
import { useRetryWhenOnline } from '../../../hooks/use-retry-when-online';
import { CollapsibleScrollView } from '../../../ui-kit/TabView/CollapsibleScrollView';

/** Stands in the place of a list that could not be loaded, and offers to try again. */
export const ListFailed = ({ onRetry }: { onRetry: () => unknown }) => {
  const retry = () => void onRetry();
  useRetryWhenOnline(retry);
  return (
    <CollapsibleScrollView>
      <SearchFailed onRetry={retry} />
    </CollapsibleScrollView>
  );
};
