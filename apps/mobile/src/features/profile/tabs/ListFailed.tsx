import { LoadFailed } from '../../../components/LoadFailed';
import { CollapsibleScrollView } from '../../../ui-kit/TabView/CollapsibleScrollView';

/** Stands in the place of a list that could not be loaded. */
export const ListFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <CollapsibleScrollView>
    <LoadFailed onRetry={() => void onRetry()} />
  </CollapsibleScrollView>
);
