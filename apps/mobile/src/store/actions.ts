export { actions as authActions } from './auth-slice';
export { actions as draftsActions } from './drafts-slice';
export { actions as featureOnboardingActions } from './feature-onboarding-slice';
export { actions as helpersActions } from './helpers-slice';
export { actions as settingActions } from './settings-slice';
export { actions as trackingActions } from './tracking-slice';
