import { InstrumentCategoryEnum } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { handleGetSafeDefault, Logger, type Nullish } from '@korvane/utils';
import { is, isInstrumentCategory } from '../vocabulary/categories';

/** The category, if it tells something about an instrument; "other" tells nothing. */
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

/** What the pill beside an instrument says; nothing where there is none. */
export const useTSafeInstrumentCategory = (category: string | Nullish) => {
  const { t } = useTranslation();
  const valid = handleGetValidCategory(category);
  return valid && t(`instrument:category_${valid}`);
};
