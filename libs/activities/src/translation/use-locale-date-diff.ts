import { useTranslation } from '@korvane/translations';
import { getDatesDiff } from '@korvane/utils';

/** How old something is, in short: 3H. */
export const useLocaleDateDiff = (date: string): string => {
  const { t } = useTranslation('tools');
  const [amount, unit] = getDatesDiff(date);
  return `${amount}${t(`${unit}_abbreviation`)}`;
};
