import { makeLazyStack } from '../../navigation/make-lazy-stack';

/** The first page of its tab, apart from it: a link leads past it. */
export const PortfolioPage = makeLazyStack(async () => {
  const { PortfolioScreen } = await import('./PortfolioScreen');
  return PortfolioScreen;
});
