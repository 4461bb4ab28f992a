import { makeStack } from '../../navigation/make-stack';
import { NativeStack } from '../../navigation/NativeStack';
import { ROUTE } from '../../navigation/route';
import type { ScreenDescription } from '../../navigation/screen-description';
import { SHARED_SCREENS } from '../../navigation/shared-screens';
import { useScreensTranslatedTitle } from '../../navigation/use-screens-translated-title';
import { FeedHeader } from './FeedHeader';
import { FeedPage } from './feed-page';

const FEED: ScreenDescription = {
  name: ROUTE.MAIN.HOME.FEED,
  component: FeedPage,
  options: { headerShown: true, header: () => <FeedHeader /> },
};

export const FeedStack = makeStack(function Feed() {
  return <NativeStack screens={useScreensTranslatedTitle([FEED, ...SHARED_SCREENS])} />;
});
