import { useSocialConnection } from '@korvane/auth';
import { useFeedSettings } from '../feed-languages';
import { useLanguage } from '../language';
import { useCurrency } from './use-currency';
import { useLocation } from './use-location';

/** All settings with their options and the functions that change them. No toasts are shown. */
export const useSettings = () => {
  const currency = useCurrency();
  const feed = useFeedSettings();
  const language = useLanguage();
  const location = useLocation();

  return {
    /** Whether the user signs in with a password, not through a provider. */
    isNotSocial: useSocialConnection(),
    actions: {
      updateCurrency: currency.update,
      updateFeedLanguages: feed.updateFeedLanguages,
      updateLanguage: language.update,
      updateLocation: location.update,
    },
    constants: {
      currencies: currency.supportedCurrencies,
      currenciesRecord: currency.supportedCurrenciesRecord,
      feedLanguages: feed.supportedFeedLanguages,
      languages: language.supportedLanguages,
      locations: location.supportedLocations,
    },
    settings: {
      currency: currency.selectedCurrency,
      feedLanguages: feed.selectedFeedLanguages,
      feedPrimaryLanguage: feed.getPrimaryFeedLanguage(),
      includeEnglishPosts: feed.englishPostsSettings,
      language: language.selectedLanguage,
      location: location.selectedLocation,
    },
  };
};
