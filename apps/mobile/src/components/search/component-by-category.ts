import { SearchSection } from '@korvane/search';
import type { ComponentType } from 'react';
import { SecurityItem } from '../Instrument/SecurityItem';
import { PostItem } from './PostItem';
import { ProfileItem } from './ProfileItem';

const ROWS = {
  [SearchSection.INSTRUMENTS]: SecurityItem,
  [SearchSection.PROFILES]: ProfileItem,
  [SearchSection.ACTIVITIES]: PostItem,
} as const;

/** What draws a result. Its type names the category, so the row is given what it needs. */
export const componentByCategory = <Props extends object>(
  category: SearchSection = SearchSection.INSTRUMENTS,
) => ROWS[category] as unknown as ComponentType<Props>;
