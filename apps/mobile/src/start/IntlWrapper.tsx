import { IS_WEB } from '@korvane/platform';
import { firstTexts, I18nextProvider, initI18n, useInterfaceLanguage } from '@korvane/translations';
import { type ReactNode, useLayoutEffect, useState } from 'react';
import { isOutdated } from '../navigation/is-outdated';
import { openNewReleaseQuietly } from '../navigation/new-release';
import { useLocale } from '../store/selectors/settings';
import {
  GRAPHQL_URL,
  IS_API_LOCAL,
  LOCIZE_API_KEY,
  LOCIZE_PROJECT_ID,
  LOCIZE_PROJECT_VERSION,
} from '../utils/config';

const project = {
  projectId: LOCIZE_PROJECT_ID,
  apiKey: LOCIZE_API_KEY,
  version: LOCIZE_PROJECT_VERSION,
};
/** Without a project of our own, an API on this machine plays the service. */
const standIn = {
  projectId: 'korvane',
  apiKey: '',
  version: 'stable',
  address: `${new URL(GRAPHQL_URL).origin}/translations`,
};
const remoteBackendConfig = !LOCIZE_PROJECT_ID && IS_API_LOCAL ? standIn : project;
const lastUsedConfig = { ...remoteBackendConfig, debounceSubmit: 60_000 };

let runtime: ReturnType<typeof initI18n> | undefined;

/** One for all: screens that are drawn anew need the texts that came after the first ones. */
const getRuntime = (lng: string) => {
  runtime ??= initI18n({ lng, resources: firstTexts, remoteBackendConfig, lastUsedConfig });
  return runtime;
};

/** The texts of a language may have gone with the release that the page is of. */
const renewPage = async () => {
  if (await isOutdated()) openNewReleaseQuietly();
};

/** Gives every screen its texts, in the language of the settings. */
export const IntlWrapper = ({ children }: { children: ReactNode }) => {
  const locale = useLocale();
  const [i18n] = useState(() => getRuntime(locale));
  const isReady = useInterfaceLanguage(i18n, locale, renewPage);

  // For those who have the page read to them, and for the browser's own translator.
  useLayoutEffect(() => {
    if (IS_WEB) document.documentElement.lang = locale;
  }, [locale]);

  return <I18nextProvider i18n={i18n}>{isReady && children}</I18nextProvider>;
};
