const toMood = (key: string, emoji: string) => ({
  key,
  emoji,
  title: `activities:investment_mood_${key.toLowerCase()}`,
});

const [bullish, neutral, bearish] = [
  toMood('BULLISH', '🚀'),
  // A man and a woman shrugging.
  toMood('NEUTRAL', '\u{1F937}\u200D\u2642\u{1F937}\u200D\u2640\uFE0F'),
  toMood('BEARISH', '🐻'),
] as const;

export const INVESTMENT_MOODS = [bullish, neutral, bearish];
export const INVESTMENT_MOODS_BY_KEYS = { BULLISH: bullish, NEUTRAL: neutral, BEARISH: bearish };

export const REGIONS = [
  'emerging_markets',
  'northamerica',
  'us',
  'europe',
  'pacific',
  'japan',
  'world',
];
export const SECTORS = [
  'information_technology',
  'communication_services',
  'consumer_cyclicals',
  'financials',
  'health_care',
  'industrials',
  'materials',
  'consumer_non_cyclical',
  'energy',
  'utilities',
  'real_estate',
];
export const ASSETS = ['stock', 'etf', 'fixed_income', 'commodity', 'crypto'];

const toOptions = (keys: readonly string[]) => keys.map((key) => ({ title: `tools:${key}`, key }));

export const MARKET_OPINION_TABS = ['regions', 'sectors', 'assets'] as const;
export const MARKET_OPINIONS_BY_TAB = {
  regions: toOptions(REGIONS),
  sectors: toOptions(SECTORS),
  assets: toOptions(ASSETS),
} satisfies Record<(typeof MARKET_OPINION_TABS)[number], object[]>;
