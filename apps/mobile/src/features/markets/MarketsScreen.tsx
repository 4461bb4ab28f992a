/*
 * Holds the editing flag that the title bar and the list share: a press in the bar flips it, and
 * both receive the new value. The bar also gets the share action. Losing focus resets the flag
 * during render, so the user comes back to the plain list.
 */
import { SHARE_WATCHLIST_MUTATION } from '@korvane/markets';
import { Toast } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { EDGES } from '../../navigation/SafeAreaView';
import { TEST_IDS } from '../../test-ids';
import { MarketsScreenHeader } from './MarketsScreenHeader';
import { useWatchlistShare } from './use-watchlist-share';
import { WatchlistTab } from './WatchlistTab';

const Markets = () => {
  const [editing, setEditing] = useState(false);
  const share = useWatchlistShare(SHARE_WATCHLIST_MUTATION);
  // The share function rejects if there is no code, so the error is caught here and shown as a
  // toast.
  const shareWatchlist = useAuthPermission(() => share().catch(() => Toast.error()));
  // Leaving the screen ends editing.
  if (!useIsFocused() && editing) setEditing(false);
  return (
    <Page hasNavigation testID={TEST_IDS.SCREENS.WATCHLIST_SCREEN}>
      <MarketsScreenHeader
        editing={editing}
        shareWatchlist={shareWatchlist}
        toggleEditing={(isOn) => setEditing(!isOn)}
      />
      <WatchlistTab editing={editing} />
    </Page>
  );
};

/** Shows the user's own watchlist. */
export const MarketsScreen = makeScreen(Markets, { safeAreaProps: { edges: [EDGES.top] } });
