import { InstrumentCategoryEnum } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { handleGetSafeDefault, Logger, type Nullish } from '@korvane/utils';
import { is, isInstrumentCategory } from '../vocabulary/categories';

/**
 * The category if it's worth showing. "Other" and the categories of user-created instruments
 * aren't.
 */
export const handleGetValidCategory = (category: string | Nullish) => {
  if (!category || category.toLowerCase() === InstrumentCategoryEnum.OTHER) return null;
  if (is.custom(category)) return null;
  if (isInstrumentCategory(category)) return category as Exclude<typeof category, 'other'>;
  return handleGetSafeDefault({
    switchValue: category,
    safeDefault: null,
    logger: Logger,
    contextDescription: 'Instrument category validation in the InstrumentCategoryPill',
  });
};

/** The text of the category label; null if there is none to show. */
export const useTSafeInstrumentCategory = (category: string | Nullish) => {
  const { t } = useTranslation();
  const valid = handleGetValidCategory(category);
  return valid && t(`instrument:category_${valid}`);
};
