import { GET_ANALYSIS_INFO } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';

/** How many analyses the member has asked for, of those that are allowed. */
export const AnalysesUsed = () => {
  const { t } = useTranslation();
  const info = useQuery(GET_ANALYSIS_INFO, { fetchPolicy: 'cache-first' }).data?.info;
  if (!info) return null;
  const { total, used } = info;
  return (
    <Typography color="secondary" size="small" style={styles.line}>
      {t('portfolio_analysis:analytics_used', { total, used })}
    </Typography>
  );
};

const styles = RStyleSheet.create({ line: { marginTop: 8 } });
