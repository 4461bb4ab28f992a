import { createInstance, type i18n } from 'i18next';
import { BASICS } from './basics';
import { firstTexts } from './first-texts';
import { lazyResources } from './resources';
import type { SupportedLanguage } from './supported-languages';

/** The texts of a first screen, for as long as the application's own runtime isn't there. */
export const createFirstTexts = async (lng: SupportedLanguage): Promise<i18n> => {
  // Where it can't be fetched, English is better than nothing.
  const table = await lazyResources[lng]?.().catch(() => undefined);
  const runtime = createInstance();
  runtime.init({ ...BASICS, lng, resources: { ...firstTexts, ...(table && { [lng]: table }) } });
  return runtime;
};
