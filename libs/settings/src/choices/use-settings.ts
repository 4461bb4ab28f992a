import { useSocialConnection } from '@korvane/auth';
import { useFeedSettings } from '../feed-languages';
import { useLanguage } from '../language';
import { useCurrency } from './use-currency';
import { useLocation } from './use-location';

/** What somebody can choose, what they have chosen, and how to change it. No change says how it went. */
export const useSettings = () => {
  const currency = useCurrency();
  const feed = useFeedSettings();
  const language = useLanguage();
  const location = useLocation();

  return {
    /** Whether the account has a password of its own. */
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
