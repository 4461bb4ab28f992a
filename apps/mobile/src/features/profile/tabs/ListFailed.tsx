import { LoadFailed } from '../../../components/LoadFailed';
import { CollapsibleScrollView } from '../../../controls/TabView/CollapsibleScrollView';

/** Shown in place of a list that couldn't be loaded. */
export const ListFailed = ({ onRetry }: { onRetry: () => unknown }) => (
  <CollapsibleScrollView>
    <LoadFailed onRetry={() => void onRetry()} />
  </CollapsibleScrollView>
);
