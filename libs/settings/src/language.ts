import { createStaticSelector, useCacheSelector } from '@korvane/query';
import {
  DEFAULT_LANGUAGE,
  SUPPORTED_LANGUAGES_MAP,
  type SupportedLanguage,
} from '@korvane/translations';
import { UPDATE_USER_LANGUAGE } from './documents/language';
import { graphql } from './generated';
import { type UpdateCallbacks, type UpdateOptions, useUserUpdate } from './use-user-update';

const GET_USER_LANGUAGE = graphql(`
  query {
    me {
      language
    }
  }
`);

/** The supported languages, in the order of the picker. */
export const SUPPORTED_LANGUAGES = Object.values(SUPPORTED_LANGUAGES_MAP);

export const isLanguageSupported = (code: unknown): code is SupportedLanguage =>
  SUPPORTED_LANGUAGES.some(({ value }) => value === code);

const select = (data: { me?: { language?: string | null } | null } | null): SupportedLanguage => {
  const language = data?.me?.language;
  return isLanguageSupported(language) ? language : DEFAULT_LANGUAGE;
};

/**
 * The language that the server has stored for the user. The interface uses the device's language.
 */
export const userLanguageSelector = createStaticSelector(GET_USER_LANGUAGE, select);
export const useUserLanguageSelector = () => select(useCacheSelector(GET_USER_LANGUAGE));

export const useLanguage = (callbacks: UpdateCallbacks = {}) => {
  const send = useUserUpdate(UPDATE_USER_LANGUAGE, GET_USER_LANGUAGE);

  return {
    selectedLanguage: useUserLanguageSelector(),
    supportedLanguages: SUPPORTED_LANGUAGES,
    async update(language: string, options?: UpdateOptions) {
      if (!isLanguageSupported(language)) return;
      await send({ payload: { language }, shown: { language }, options }, callbacks);
    },
  };
};
