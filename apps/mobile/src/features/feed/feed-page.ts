import { makeLazyStack } from '../../navigation/make-lazy-stack';

/** The first screen of the tab. Loaded separately, because a link may open another screen first. */
export const FeedPage = makeLazyStack(async () => {
  const { FeedScreen } = await import('./FeedScreen');
  return FeedScreen;
});
