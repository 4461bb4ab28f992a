import { createInstance, type i18n } from 'i18next';
import { BASICS } from './basics';
import { firstTexts } from './first-texts';
import { lazyResources } from './resources';
import type { SupportedLanguage } from './supported-languages';

/**
 * Creates an i18next instance with the texts of the first screens, before the application has
 * loaded.
 */
export const createFirstTexts = async (lng: SupportedLanguage): Promise<i18n> => {
  // If the texts can't be loaded, English is shown.
  const table = await lazyResources[lng]?.().catch(() => undefined);
  const runtime = createInstance();
  runtime.init({ ...BASICS, lng, resources: { ...firstTexts, ...(table && { [lng]: table }) } });
  return runtime;
};
