import { SUPPORTED_LANGUAGES, type SupportedLanguage } from '@korvane/translations';
import { deResources } from '@korvane/translations/src/de';
import { enResources } from '@korvane/translations/src/en';
import { frResources } from '@korvane/translations/src/fr';
import { itResources } from '@korvane/translations/src/it';

/** The texts that the previews use. */
const KEYS = [
  'activities:add_to_watchlist',
  'activities:added',
  'activities:investment_decision',
  'activities:investment_decision_2',
  'activities:market_opinion',
  'activities:opinion',
  'activities:portfolio_feedback',
  'instrument:simulated_prices',
  'relations:followers',
  'relations:following',
  'shared:information',
  'shared:with',
  'transactions:bought',
  'transactions:share',
  'transactions:sold',
  'transactions:with_for',
] as const;

const RESOURCES: Record<SupportedLanguage, Record<string, Record<string, string>>> = {
  de: deResources,
  en: enResources,
  fr: frResources,
  it: itResources,
};

/** Evaluated by the build, so that only these texts are part of the script. */
export default Object.fromEntries(
  SUPPORTED_LANGUAGES.map((language) => [
    language,
    Object.fromEntries(
      KEYS.map((key) => {
        const [subject = '', name = ''] = key.split(':');
        return [key, RESOURCES[language][subject]?.[name] ?? ''];
      }),
    ),
  ]),
) as Record<string, Record<string, string>>;
