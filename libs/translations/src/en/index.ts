import { allocation } from './allocation';
import { auth } from './auth';
import { currencies } from './currencies';
import { errors } from './errors';
import { explanatory } from './explanatory';
import { featureOnboarding } from './feature-onboarding';
import { helpArticles } from './help-articles';
import { linkedTexts } from './linked';
import { navigation } from './navigation';
import { notFound } from './not-found';
import { onboarding } from './onboarding';
import { portfolioAnalysis } from './portfolio-analysis';
import { portfolioImport } from './portfolio-import';
import { review } from './review';
import { rewind } from './rewind';
import { settings } from './settings';
import { shared } from './shared';
import { smartBanner } from './smart-banner';
import { testAutoTranslation } from './test-auto-translation';
import { topMovers } from './top-movers';
import { topics } from './topics';
import { usersDeprecated } from './users-deprecated';
import { validations } from './validations';

/** All English texts by namespace and key. Other languages fall back to them. */
export const enResources = {
  ...linkedTexts,
  allocation,
  auth,
  currencies,
  errors,
  explanatory,
  feature_onboarding: featureOnboarding,
  help_articles: helpArticles,
  navigation,
  not_found: notFound,
  onboarding,
  portfolio_analysis: portfolioAnalysis,
  portfolio_import: portfolioImport,
  review,
  rewind,
  settings,
  shared,
  smart_banner: smartBanner,
  test_auto_translation: testAutoTranslation,
  top_movers: topMovers,
  topics,
  users_deprecated: usersDeprecated,
  validations,
};
