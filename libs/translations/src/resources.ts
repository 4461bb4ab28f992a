import type { SupportedLanguage } from './supported-languages';

/** Texts by namespace and key. */
export type Table = Record<string, Record<string, string>>;

/** Spanish and Portuguese are translated, but users can't select them yet. */
type TranslatedLanguage = SupportedLanguage | 'es' | 'pt';

/** Load the texts of the other languages when they are needed. */
export const lazyResources: Partial<Record<TranslatedLanguage, () => Promise<Table>>> = {
  de: async () => (await import('./de')).deResources,
  es: async () => (await import('./es')).esResources,
  fr: async () => (await import('./fr')).frResources,
  it: async () => (await import('./it')).itResources,
  pt: async () => (await import('./pt')).ptResources,
};
