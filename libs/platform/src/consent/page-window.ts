export { openPage as openConsentPage } from '../provider-sign-in/page-window';
