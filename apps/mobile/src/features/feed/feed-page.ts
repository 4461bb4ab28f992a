import { makeLazyScreen } from '../../navigation/make-lazy-screen';

/** The first screen of the tab. Loaded separately, because a link may open another screen first. */
export const FeedPage = makeLazyScreen(async () => {
  const { FeedScreen } = await import('./FeedScreen');
  return FeedScreen;
});
