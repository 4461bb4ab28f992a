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

/** The row component for the results of a category. The caller passes the matching props. */
export const componentByCategory = <Props extends object>(
  category: SearchSection = SearchSection.INSTRUMENTS,
) => ROWS[category] as unknown as ComponentType<Props>;
