import { type DashboardEntry, isAggregated } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';

/** How a portfolio is called on the screen: all as one go by a name in the person's language. */
export const useDashboardTitle = () => {
  const { t } = useTranslation();
  return ({ uuid, name }: Pick<DashboardEntry, 'uuid' | 'name'>) =>
    isAggregated(uuid) ? t('dashboard:aggregated') : name;
};
