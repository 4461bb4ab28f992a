/*
 * Shows notifications to a signed-in member, and a sign-in prompt to a guest. The prompt gets a
 * `close` callback that saves the way to the current route in the Redux store as a redirect.
 */
import { useIsLoggedIn } from '@korvane/auth';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { LoginPrompt } from '../../components/GuestSheet/LoginPrompt';
import { getWayToRoute } from '../../components/GuestSheet/way-to-route';
import { Page } from '../../controls/Page';
import { PAGE_PADDING } from '../../controls/page-layout';
import { makeScreen } from '../../navigation/make-screen';
import { useRoute } from '../../navigation/use-navigation';
import { saveRedirect } from '../../store/helpers-slice';
import { TEST_IDS } from '../../test-ids';
import { ActivatedWarning } from './ActivatedWarning';
import { OwnNotifications } from './OwnNotifications';

/** The member's notifications. A guest who followed a link sees a prompt to sign in. */
export const NotificationsScreen = makeScreen(
  function NotificationsList() {
    const dispatch = useDispatch();
    const route = useRoute();
    // The route is turned into a redirect only when the prompt calls this, not on each render.
    const comeBack = () => dispatch(saveRedirect(getWayToRoute(route)));
    // The login hook in the condition below runs on every render, so the order of hooks is the
    // same for guests and members.
    return (
      <Page hasNavigation testID={TEST_IDS.NOTIFICATION_SCREEN.SCREEN}>
        {useIsLoggedIn() ? (
          <>
            <ActivatedWarning />
            <OwnNotifications />
          </>
        ) : (
          <View style={{ padding: PAGE_PADDING }}>
            <LoginPrompt close={comeBack} />
          </View>
        )}
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);
