/**
 * Defines the sectors and translates the names that the API uses into them. Each value equals its
 * key, and in lower case it serves as a translation key: 'Healthcare' is mapped to HEALTH_CARE,
 * which getAssetLocale turns into 'health_care'.
 */
export const Sector = {
  INFORMATION_TECHNOLOGY: 'INFORMATION_TECHNOLOGY',
  COMMUNICATION_SERVICES: 'COMMUNICATION_SERVICES',
  CONSUMER_CYCLICALS: 'CONSUMER_CYCLICALS',
  CONSUMER_NON_CYCLICAL: 'CONSUMER_NON_CYCLICAL',
  FINANCIALS: 'FINANCIALS',
  HEALTH_CARE: 'HEALTH_CARE',
  INDUSTRIALS: 'INDUSTRIALS',
  MATERIALS: 'MATERIALS',
  ENERGY: 'ENERGY',
  UTILITIES: 'UTILITIES',
  REAL_ESTATE: 'REAL_ESTATE',
  INSTITUTIONS: 'INSTITUTIONS',
  GOVERNMENT: 'GOVERNMENT',
  EDUCATIONAL_SERVICES: 'EDUCATIONAL_SERVICES',
  OTHER: 'OTHER',
} as const;
/**
 * Derived from the object of the same name, so a sector added there joins the union by itself. It
 * also enters the supported assets, and so needs a translation.
 */
export type Sector = (typeof Sector)[keyof typeof Sector];

/** Sectors by their names in the API. */
export const SECTORS_MAPPING = {
  Energy: Sector.ENERGY,
  'Basic Materials': Sector.MATERIALS,
  Industrials: Sector.INDUSTRIALS,
  'Consumer Cyclicals': Sector.CONSUMER_CYCLICALS,
  'Consumer Non-Cyclicals': Sector.CONSUMER_NON_CYCLICAL,
  Financials: Sector.FINANCIALS,
  Healthcare: Sector.HEALTH_CARE,
  Technology: Sector.INFORMATION_TECHNOLOGY,
  'Telecommunications Services': Sector.COMMUNICATION_SERVICES,
  Utilities: Sector.UTILITIES,
  'Real Estate': Sector.REAL_ESTATE,
  'Institutions, Associations & Organizations': Sector.INSTITUTIONS,
  'Government Activity': Sector.GOVERNMENT,
  'Academic & Educational Services': Sector.EDUCATIONAL_SERVICES,
  Other: Sector.OTHER,
} as const;
