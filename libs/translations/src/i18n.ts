import i18next from 'i18next';
import { initReactI18next } from 'react-i18next';
import { enResources } from './en';

/** A text is named by its namespace, a colon and its key: "auth:login". */
export const initI18n = (lng: string) => {
  i18next.use(initReactI18next).init({
    lng,
    fallbackLng: 'en',
    resources: { en: enResources },
    defaultNS: 'shared',
    keySeparator: false,
    appendNamespaceToMissingKey: true,
    interpolation: { escapeValue: false },
    react: { useSuspense: false },
  });
  return i18next;
};
