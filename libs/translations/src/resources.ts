import { enResources } from './en';
import type { SupportedLanguage } from './supported-languages';

/** Texts by namespace and key. */
export type Table = Record<string, Record<string, string>>;

/** English is built in: every other language falls back to it. */
export const resources = { en: enResources } satisfies Partial<Record<SupportedLanguage, Table>>;

/** The other languages, each fetched when it is first shown. */
export const lazyResources: Partial<Record<SupportedLanguage, () => Promise<Table>>> = {};
