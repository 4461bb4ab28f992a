import defaultAvatarLight from '../assets/images/defaultAvatar.png';
import defaultAvatarDark from '../assets/images/defaultAvatar-dark.png';
import allInvestmentsDark from '../assets/images/explanatory/all_investments_dark-min.png';
import allInvestmentsLight from '../assets/images/explanatory/all_investments_light-min.png';
import betterTogetherDark from '../assets/images/explanatory/better_together_dark-min.png';
import betterTogetherLight from '../assets/images/explanatory/better_together_light-min.png';
import moreInsightsDark from '../assets/images/explanatory/more_insights_dark-min.png';
import moreInsightsLight from '../assets/images/explanatory/more_insights_light-min.png';
import stayAheadDark from '../assets/images/explanatory/stay_ahead_dark-min.png';
import stayAheadLight from '../assets/images/explanatory/stay_ahead_light-min.png';
import reachDark from '../assets/images/feature-onboarding/post-creation/reach_dark.png';
import reachLight from '../assets/images/feature-onboarding/post-creation/reach_light.png';
import shareDark from '../assets/images/feature-onboarding/post-creation/share_dark.png';
import shareLight from '../assets/images/feature-onboarding/post-creation/share_light.png';
import tradeDark from '../assets/images/feature-onboarding/post-creation/trade_dark.png';
import tradeLight from '../assets/images/feature-onboarding/post-creation/trade_light.png';
import instrumentDark from '../assets/images/instrument/dark/default-logo.png';
import instrumentLight from '../assets/images/instrument/light/default-logo.png';
import onboardingPushDark from '../assets/images/notifications/dark/onboarding_push_reminder.png';
import portfolioPushDark from '../assets/images/notifications/dark/portfolio_push_reminder.png';
import socialPushDark from '../assets/images/notifications/dark/social_push_reminder.png';
import onboardingPushLight from '../assets/images/notifications/light/onboarding_push_reminder.png';
import portfolioPushLight from '../assets/images/notifications/light/portfolio_push_reminder.png';
import socialPushLight from '../assets/images/notifications/light/social_push_reminder.png';
import importOptionsDark from '../assets/images/portfolio-import/alternative-options/darkmode/illustration.png';
import importOptionsLight from '../assets/images/portfolio-import/alternative-options/lightmode/illustration.png';
import dashboardCtaDark from '../assets/images/portfolio-import/sample/darkmode/dashboardCTA.png';
import dashboardCtaLight from '../assets/images/portfolio-import/sample/lightmode/dashboardCTA.png';
import bannerCoin from '../assets/images/rewind/banner_coin.png';
import transactionsCtaDark from '../assets/images/transactions/dark/TransactionsEstimationCTA.png';
import transactionsCtaLight from '../assets/images/transactions/light/TransactionsEstimationCTA.png';

type Picture = typeof defaultAvatarLight;

/** For a picture without texts, which is the same in all languages. */
const inEveryLanguage = <Content>(picture: Content) => ({
  en: picture,
  de: picture,
  fr: picture,
  it: picture,
  es: picture,
  pt: picture,
});

const dashboardCta = (picture: Picture) => ({
  dach: inEveryLanguage(picture),
  nonDach: picture,
});

export const LIGHT_IMAGES = {
  defaultAvatar: defaultAvatarLight,
  instrument: { default: instrumentLight },
  explanatory: {
    stayAhead: inEveryLanguage(stayAheadLight),
    allInvestments: inEveryLanguage(allInvestmentsLight),
    moreInsights: inEveryLanguage(moreInsightsLight),
    betterTogether: inEveryLanguage(betterTogetherLight),
  },
  featureOnboarding: {
    post_creation: inEveryLanguage({
      add_trade: tradeLight,
      share_portfolio: shareLight,
      increase_reach: reachLight,
    }),
  },
  notifications: {
    onboarding_push_reminder: onboardingPushLight,
    portfolio_push_reminder: portfolioPushLight,
    social_push_reminder: socialPushLight,
  },
  portfolioImport: {
    alternativeOptions: { bulk: importOptionsLight },
    sample: { dashboardCTA: dashboardCta(dashboardCtaLight) },
  },
  rewind: { bannerCoin },
  transactions: { transactionsEstimationCTA: transactionsCtaLight },
};

export const DARK_IMAGES: typeof LIGHT_IMAGES = {
  defaultAvatar: defaultAvatarDark,
  instrument: { default: instrumentDark },
  explanatory: {
    stayAhead: inEveryLanguage(stayAheadDark),
    allInvestments: inEveryLanguage(allInvestmentsDark),
    moreInsights: inEveryLanguage(moreInsightsDark),
    betterTogether: inEveryLanguage(betterTogetherDark),
  },
  featureOnboarding: {
    post_creation: inEveryLanguage({
      add_trade: tradeDark,
      share_portfolio: shareDark,
      increase_reach: reachDark,
    }),
  },
  notifications: {
    onboarding_push_reminder: onboardingPushDark,
    portfolio_push_reminder: portfolioPushDark,
    social_push_reminder: socialPushDark,
  },
  portfolioImport: {
    alternativeOptions: { bulk: importOptionsDark },
    sample: { dashboardCTA: dashboardCta(dashboardCtaDark) },
  },
  rewind: { bannerCoin },
  transactions: { transactionsEstimationCTA: transactionsCtaDark },
};
