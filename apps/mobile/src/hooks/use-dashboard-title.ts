import { type DashboardEntry, isAggregated } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';

/**
 * The title of a portfolio. The one that combines all portfolios has a translated title, and so has
 * one that was stored without a name.
 */
export const useDashboardTitle = () => {
  const { t } = useTranslation();
  return ({ uuid, name }: Pick<DashboardEntry, 'uuid' | 'name'>) =>
    isAggregated(uuid) ? t('dashboard:aggregated') : name.trim() || t('shared:portfolio');
};
