import { helpArticles } from '../en/help-articles';
import { activities } from './activities';
import { ads } from './ads';
import { allocation } from './allocation';
import { auth } from './auth';
import { benchmarking } from './benchmarking';
import { cameraRoll } from './camera-roll';
import { communityDeprecated } from './community-deprecated';
import { countries } from './countries';
import { currencies } from './currencies';
import { dashboard } from './dashboard';
import { errors } from './errors';
import { explanatory } from './explanatory';
import { featureOnboarding } from './feature-onboarding';
import { instrument } from './instrument';
import { languages } from './languages';
import { markets } from './markets';
import { moderation } from './moderation';
import { navigation } from './navigation';
import { notFound } from './not-found';
import { notifications } from './notifications';
import { onboarding } from './onboarding';
import { portfolioAnalysis } from './portfolio-analysis';
import { portfolioImport } from './portfolio-import';
import { profile } from './profile';
import { reactions } from './reactions';
import { referral } from './referral';
import { relations } from './relations';
import { reports } from './reports';
import { review } from './review';
import { rewind } from './rewind';
import { search } from './search';
import { seo } from './seo';
import { settings } from './settings';
import { shared } from './shared';
import { smartBanner } from './smart-banner';
import { testAutoTranslation } from './test-auto-translation';
import { tools } from './tools';
import { topMovers } from './top-movers';
import { topics } from './topics';
import { transactions } from './transactions';
import { usersDeprecated } from './users-deprecated';
import { validations } from './validations';

export const frResources = {
  activities,
  ads,
  allocation,
  auth,
  benchmarking,
  camera_roll: cameraRoll,
  community_deprecated: communityDeprecated,
  countries,
  currencies,
  dashboard,
  errors,
  explanatory,
  feature_onboarding: featureOnboarding,
  help_articles: helpArticles,
  instrument,
  languages,
  markets,
  moderation,
  navigation,
  not_found: notFound,
  notifications,
  onboarding,
  portfolio_analysis: portfolioAnalysis,
  portfolio_import: portfolioImport,
  profile,
  reactions,
  referral,
  relations,
  reports,
  review,
  rewind,
  search,
  seo,
  settings,
  shared,
  smart_banner: smartBanner,
  test_auto_translation: testAutoTranslation,
  tools,
  top_movers: topMovers,
  topics,
  transactions,
  users_deprecated: usersDeprecated,
  validations,
};
