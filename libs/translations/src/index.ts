export { useTranslation } from 'react-i18next';
export { initI18n } from './i18n';
