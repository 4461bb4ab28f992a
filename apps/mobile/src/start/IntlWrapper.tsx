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
  LOCIZE_URL,
} from '../utils/config';

const project = {
  projectId: LOCIZE_PROJECT_ID,
  apiKey: LOCIZE_API_KEY,
  version: LOCIZE_PROJECT_VERSION,
  address: LOCIZE_URL,
};
/** In development without a project, the local API replaces the translation service. */
const localProject = {
  projectId: 'korvane',
  apiKey: '',
  version: 'stable',
  address: `${new URL(GRAPHQL_URL).origin}/translations`,
};
const remoteBackendConfig = !LOCIZE_PROJECT_ID && IS_API_LOCAL ? localProject : project;
const lastUsedConfig = { ...remoteBackendConfig, debounceSubmit: 60_000 };

let runtime: ReturnType<typeof initI18n> | undefined;

/**
 * Created once, because components that are mounted again need all texts that were loaded before.
 */
const getRuntime = (lng: string) => {
  runtime ??= initI18n({ lng, resources: firstTexts, remoteBackendConfig, lastUsedConfig });
  return runtime;
};

/**
 * For when texts can't be loaded: the server may have replaced them with those of a new release.
 */
const renewPage = async () => {
  if (await isOutdated()) openNewReleaseQuietly();
};

/** Provides the texts in the language of the settings. */
export const IntlWrapper = ({ children }: { children: ReactNode }) => {
  const locale = useLocale();
  const [i18n] = useState(() => getRuntime(locale));
  const isReady = useInterfaceLanguage(i18n, locale, renewPage);

  // Screen readers and the browser's translator read it.
  useLayoutEffect(() => {
    if (IS_WEB) document.documentElement.lang = locale;
  }, [locale]);

  return <I18nextProvider i18n={i18n}>{isReady && children}</I18nextProvider>;
};
