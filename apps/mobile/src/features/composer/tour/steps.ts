/*
 * Lists the steps of this tour as translation keys, and turns them into texts and pictures once
 * the language is known.
 */
import type { withFeatureOnboarding } from './with-feature-onboarding';

/** The tour before the first post. The pictures have the same IDs. */
export const POST_CREATION_ONBOARDING_STEPS = [
  {
    id: 'add_trade',
    title: 'feature_onboarding:post_creation_title_0',
    description: 'feature_onboarding:post_creation_description_0',
  },
  {
    id: 'share_portfolio',
    title: 'feature_onboarding:post_creation_title_1',
    description: 'feature_onboarding:post_creation_description_1',
  },
  {
    id: 'increase_reach',
    title: 'feature_onboarding:post_creation_title_2',
    description: 'feature_onboarding:post_creation_description_2',
  },
] as const;

/**
 * Taken from the options of withFeatureOnboarding, so the function below has to fit what is
 * expected there.
 */
type GetSteps = Parameters<typeof withFeatureOnboarding>[1]['getSteps'];

/**
 * The ID also selects the picture, so a new step needs a picture under the same ID in each
 * language.
 */
export const getPostCreationFeatureOnboardingStep: GetSteps = (t, images, language) =>
  POST_CREATION_ONBOARDING_STEPS.map(({ id, title, description }) => ({
    id,
    title: t(title),
    description: t(description),
    image: images.featureOnboarding.post_creation[language][id],
  }));
