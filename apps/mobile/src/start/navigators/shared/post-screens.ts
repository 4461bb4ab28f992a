import { provideLinkedTexts } from '@korvane/translations';
import { PostPageHeader } from '../../../features/post/PostPageHeader';
import { identifyBy } from '../../../navigation/identify-by';
import { makeLazyScreen } from '../../../navigation/make-lazy-screen';
import { ROUTE } from '../../../navigation/route';
import type { ScreenDescription } from '../../../navigation/screen-description';

const { ACTIVITY, HASHTAG, YOUTUBE } = ROUTE.SHARED_ROUTES;
const { REACTIONS, POST_DETAILS, THREAD } = ACTIVITY;

const PostDetailsStack = makeLazyScreen(async () => {
  const { PostDetailsScreen } = await import('../../../features/post/PostDetailsScreen');
  return PostDetailsScreen;
}, provideLinkedTexts);

const ThreadStack = makeLazyScreen(async () => {
  const { ThreadScreen } = await import('../../../features/post/ThreadScreen');
  return ThreadScreen;
});

const HashTagStack = makeLazyScreen(async () => {
  const { HashTagScreen } = await import('../../../features/feed/HashTagScreen');
  return HashTagScreen;
});

const YoutubeStack = makeLazyScreen(async () => {
  const { YoutubeScreen } = await import('../../../features/feed/YoutubeScreen');
  return YoutubeScreen;
});

const ReactionsStack = makeLazyScreen(async () => {
  const { ReactionsScreen } = await import('../../../features/reactions/ReactionsScreen');
  return ReactionsScreen;
});

/** These screens can be opened above any tab. */
export const ACTIVITY_SHARED_SCREENS: ScreenDescription[] = [
  {
    name: POST_DETAILS,
    component: PostDetailsStack,
    getId: identifyBy('code'),
    options: { headerShown: true, header: PostPageHeader },
  },
  {
    name: THREAD,
    component: ThreadStack,
    getId: identifyBy('parent'),
    i18nTitleKey: 'profile:answers',
  },
  { name: REACTIONS, component: ReactionsStack, getId: identifyBy('activity', 'comment') },
  { name: HASHTAG, component: HashTagStack, getId: identifyBy('hashtag') },
  { name: YOUTUBE, component: YoutubeStack, getId: identifyBy('url') },
];
