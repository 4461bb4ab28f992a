import { getCategoryLocaleKey, is } from '@korvane/instruments';
import { TRANSACTION_FORM_CATEGORIES } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';

/** The types of assets that users enter by hand, in the order of the form. */
export const useCustomAssetImportOptions = () => {
  const { t } = useTranslation();
  return TRANSACTION_FORM_CATEGORIES.filter(is.custom).map((category) => ({
    category,
    title: t(`tools:${getCategoryLocaleKey(category)}`),
  }));
};
