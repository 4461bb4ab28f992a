import type { SupportedLanguage } from './supported-languages';

/** Texts by namespace and key. */
export type Table = Record<string, Record<string, string>>;

/** Spanish and Portuguese are translated too, though nobody can choose them. */
type TranslatedLanguage = SupportedLanguage | 'es' | 'pt';

/** The other languages, each fetched when it is first shown. */
export const lazyResources: Partial<Record<TranslatedLanguage, () => Promise<Table>>> = {
  de: async () => (await import('./de')).deResources,
  es: async () => (await import('./es')).esResources,
  fr: async () => (await import('./fr')).frResources,
  it: async () => (await import('./it')).itResources,
  pt: async () => (await import('./pt')).ptResources,
};
