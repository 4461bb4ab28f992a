export { openPageAndReturn as openConsentPage } from '../provider-sign-in/open-page-and-return';
