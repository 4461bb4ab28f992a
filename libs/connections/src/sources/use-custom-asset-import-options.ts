import { getCategoryLocaleKey, is } from '@korvane/instruments';
import { TRANSACTION_FORM_CATEGORIES } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';

/** What people own outside of banks, in the order of the form in which they enter it. */
export const useCustomAssetImportOptions = () => {
  const { t } = useTranslation();
  return TRANSACTION_FORM_CATEGORIES.filter(is.custom).map((category) => ({
    category,
    title: t(`tools:${getCategoryLocaleKey(category)}`),
  }));
};
