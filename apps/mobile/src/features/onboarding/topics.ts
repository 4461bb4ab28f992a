/**
 * Topics that a new member can select. The names are stored with the user, and are keys of texts.
 */
export const ONBOARDING_TOPICS = [
  { name: 'net_worth_tracking', emoji: '\u{1F310}' },
  { name: 'portfolio_analysis', emoji: '\u{1F4C8}' },
  { name: 'knowledge', emoji: '\u{1F4DA}' },
  { name: 'news', emoji: '\u{1F4F0}' },
  { name: 'dividends', emoji: '\u{1F512}' },
  { name: 'crypto', emoji: '\u{26A1}\u{FE0F}' },
  { name: 'earnings', emoji: '\u{1F4B0}' },
  { name: 'technology', emoji: '\u{1F4F1}' },
  { name: 'nfts', emoji: '\u{1F5BC}' },
  { name: 'commodities', emoji: '\u{1F30D}' },
  { name: 'value_investing', emoji: '\u{1F911}' },
  { name: 'financial_literacy', emoji: '\u{1F393}' },
] as const;
