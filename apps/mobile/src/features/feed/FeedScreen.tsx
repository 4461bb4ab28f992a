import { useIsLoggedIn } from '@korvane/auth';
import { useDispatch } from 'react-redux';
import { ActivityTab } from '../../components/post-list/activity-tab';
import { Page } from '../../controls/Page';
import { makeScreen } from '../../navigation/make-screen';
import { useFeedFilter } from '../../store/selectors/settings';
import { setFeedFilter } from '../../store/settings-slice';
import { TEST_IDS } from '../../test-ids';
import { type ActivityTabRoute, ActivityTabView } from './ActivityTabView';
import { BottomScreenContent } from './BottomScreenContent';
import { CreateNewPost } from './CreateNewPost';

type HomeRoute = ActivityTabRoute & { isOfMember?: boolean };

const { TRENDING, RECENT, FOLLOWERS, BOOKMARK } = ActivityTab;
const IDS = TEST_IDS.ACTIVITY_TABS;

const ROUTES: HomeRoute[] = [
  { key: TRENDING, label: 'activities:trending', testID: IDS.TRENDING },
  { key: RECENT, label: 'activities:recent', testID: IDS.RECENT },
  { key: FOLLOWERS, label: 'activities:following', testID: IDS.FOLLOWING, isOfMember: true },
  { key: BOOKMARK, label: 'activities:bookmarks', testID: IDS.BOOKMARK, isOfMember: true },
];

/** The feeds. Opens with the tab that was selected last. */
export const FeedScreen = makeScreen(
  function FeedScreen() {
    const dispatch = useDispatch();
    const isLoggedIn = useIsLoggedIn();
    const filter = useFeedFilter();
    const routes = ROUTES.filter(({ isOfMember }) => isLoggedIn || !isOfMember);
    return (
      <Page hasNavigation testID={TEST_IDS.SCREENS.HOME_SCREEN}>
        <ActivityTabView
          initialTab={routes.find(({ key }) => key === filter)?.key ?? TRENDING}
          onTabChange={(index) => dispatch(setFeedFilter(routes[index]?.key))}
          routes={routes}
          testID={TEST_IDS.TABVIEW.HOME_FEED}
        >
          {/*
            Comes before the posts, because screen readers and keyboards would otherwise reach it
            only after the last post.
          */}
          {(shown) => (
            <BottomScreenContent>{shown !== BOOKMARK && <CreateNewPost />}</BottomScreenContent>
          )}
        </ActivityTabView>
      </Page>
    );
  },
  { safeAreaProps: { skip: true } },
);
