import { makeLazyStack } from '../../navigation/make-lazy-stack';

/** The first page of its tab, apart from it: a link leads past it. */
export const FeedPage = makeLazyStack(async () => {
  const { FeedScreen } = await import('./FeedScreen');
  return FeedScreen;
});
