/*
 * Maps categories to the translation keys of their titles.
 */
import { SearchCategory } from '@korvane/search';
import type { TextKey } from '@korvane/translations';

const { INSTRUMENTS, PROFILES, ACTIVITIES, STOCK, CRYPTO, ETF } = SearchCategory;

/**
 * `Partial` makes a lookup possibly undefined, so `getTitle` has to supply a key for categories
 * without an entry.
 */
const TITLES: Partial<Record<string, TextKey>> = {
  [STOCK]: 'community_deprecated:topStocks',
  [CRYPTO]: 'community_deprecated:topCryptos',
  [ETF]: 'community_deprecated:topETFs',
  [INSTRUMENTS]: 'shared:securities',
  [PROFILES]: 'community_deprecated:people',
  [ACTIVITIES]: 'shared:posts',
};

/** The translation key of a category's title. */
export const getTitle = (category: string) => TITLES[category] ?? 'shared:search';
