export { openPage } from '../provider-sign-in/page-window';
