export const SearchSection = {
  INSTRUMENTS: 'instruments',
  PROFILES: 'profiles',
  ACTIVITIES: 'activities',
} as const;
export type SearchSection = (typeof SearchSection)[keyof typeof SearchSection];

/** The most entries that the list of last searches keeps. */
export const LAST_SEARCH_BUFFER_LIMIT = 10;

export const TYPENAME_TO_CATEGORY: Record<string, SearchSection | undefined> = {
  Activity: SearchSection.ACTIVITIES,
  InstrumentSearch: SearchSection.INSTRUMENTS,
  Instrument: SearchSection.INSTRUMENTS,
  Profile: SearchSection.PROFILES,
};
