/*
 * Reads, cleans up and changes the languages of the user's feed. Stored values pass through
 * `validateFeedLanguages`, so readers get a list with at least one entry. Changes go through
 * `updateFeedLanguages`, which derives the new list from the selected one, checks it and sends it.
 * The switch for English posts uses that same path with its own success text.
 */
import { useIsLoggedIn } from '@korvane/auth';
import {
  changeInTurn,
  createStaticSelector,
  type MutationOptions,
  useCacheSelector,
  useQuery,
  useQueryClient,
} from '@korvane/query';
import { DEFAULT_LANGUAGE, SUPPORTED_FEED_LANGUAGES, useTranslation } from '@korvane/translations';
import { useNotify } from '@korvane/utils';
import { GET_USER_FEED_SETTINGS, UPDATE_USER_FEED_SETTINGS } from './documents/feed';

const ENGLISH = DEFAULT_LANGUAGE;
export const DEFAULT_FEED_LANGUAGES: string[] = [ENGLISH];

const isFeedLanguageSupported = (code: unknown) =>
  SUPPORTED_FEED_LANGUAGES.some(({ value }) => value === code);

/** Removes unsupported languages, and returns at least one language. */
export const validateFeedLanguages = (stored: unknown = [], fallback: readonly string[] = []) => {
  // The stored value is untyped, so anything but an array counts as empty.
  const supported = Array.isArray(stored) ? stored.filter(isFeedLanguageSupported) : [];
  const others = fallback.filter(isFeedLanguageSupported);
  // The first list with entries left after filtering wins. If `stored` holds nothing but
  // unsupported codes, the fallback is used, and if that is empty too, the default.
  return [supported, others].find(({ length }) => length > 0) ?? DEFAULT_FEED_LANGUAGES;
};

/** A new main language keeps English as an additional language. */
export const prepareLanguagesForUpdate = (
  chosen: string | readonly string[],
  selected: readonly string[],
) => {
  // A list is taken as the complete new selection; just a single code goes through the rule for
  // English below.
  if (typeof chosen !== 'string') return [...chosen];
  // With `fr` and English selected, choosing `de` gives `de` and English: the former main language
  // is dropped.
  return chosen !== ENGLISH && selected.includes(ENGLISH) ? [chosen, ENGLISH] : [chosen];
};

/**
 * Turns null into undefined, so that the default parameter of `validateFeedLanguages` applies.
 */
const getStored = (data: { feedSettings?: { languages?: unknown } | null } | null) =>
  data?.feedSettings?.languages ?? undefined;

/** The user's feed languages from the cache. */
export const userFeedLanguagesSelector = createStaticSelector(GET_USER_FEED_SETTINGS, (data) =>
  validateFeedLanguages(getStored(data)),
);
export const useUserFeedLanguagesSelector = (fallback?: readonly string[]) =>
  validateFeedLanguages(getStored(useCacheSelector(GET_USER_FEED_SETTINGS)), fallback);

/** The user's feed languages, all supported ones, and functions that change them. */
export const useFeedSettings = ({ notifications = false } = {}) => {
  const { t } = useTranslation();
  const notify = useNotify(notifications);
  const client = useQueryClient();
  const { data } = useQuery(GET_USER_FEED_SETTINGS, {
    fetchPolicy: 'cache-first',
    skip: !useIsLoggedIn(),
  });
  const stored = getStored(data ?? null);
  const selected = validateFeedLanguages(stored);
  // English is the main language only when nothing else is selected, so its position doesn't
  // matter: English followed by `de` gives `de`.
  const primary = selected.find((code) => code !== ENGLISH) ?? ENGLISH;
  // Looks at the stored list, not at `selected`. Before anything is loaded this is false even for
  // English, although `selected` already contains it as the default.
  const isLanguageSelected = (code: string) => Array.isArray(stored) && stored.includes(code);

  /** Resolves to the new languages, or to undefined if they were refused or not sent. */
  const updateFeedLanguages = async (
    chosen: string | readonly string[],
    options?: MutationOptions,
    successText = t('validations:change_feed_language'),
    errorText?: string,
  ) => {
    const languages = prepareLanguagesForUpdate(chosen, selected);
    // One unsupported code stops the whole update before any toast or request.
    if (!languages.every(isFeedLanguageSupported)) return undefined;
    notify('success', successText);
    try {
      // `expected` has the same alias and fields as the mutation's result.
      await changeInTurn(client, {
        records: ['FeedSettings'],
        mutation: UPDATE_USER_FEED_SETTINGS,
        variables: { payload: { languages } },
        expected: { feedSettings: { __typename: 'FeedSettings', languages } },
        query: GET_USER_FEED_SETTINGS,
        options,
      });
      return languages;
    } catch {
      // The failure ends here: callers get undefined instead of a rejected promise, so they must
      // check the result.
      notify('error', errorText ?? t('validations:standard_error'));
      return undefined;
    }
  };

  return {
    selectedFeedLanguages: selected,
    supportedFeedLanguages: SUPPORTED_FEED_LANGUAGES,
    getPrimaryFeedLanguage: () => primary,
    isLanguageSelected,
    updateFeedLanguages,
    englishPostsSettings: {
      included: isLanguageSelected(ENGLISH),
      /** The switch for English posts is shown only when the main language is another one. */
      show: primary !== ENGLISH,
      async toggle() {
        // English is added at the end, so `de` becomes `de` and English, and the next toggle gives
        // `de` again. As a list, the result passes through `prepareLanguagesForUpdate` with its
        // entries unchanged.
        const languages = toggleEnglish(selected);
        const isAdded = languages.includes(ENGLISH);
        const text = t(isAdded ? 'shared:english_included' : 'shared:english_excluded');
        await updateFeedLanguages(languages, undefined, text);
        return languages;
      },
    },
  };
};

/** Adds English to the languages, or removes it. */
export const toggleEnglish = (languages: readonly string[]) =>
  languages.includes(ENGLISH)
    ? languages.filter((code) => code !== ENGLISH)
    : [...languages, ENGLISH];
