/*
 * Fills one translated line with the total and used counts from the analysis info query, and is
 * shown on both the banner and the overview screen.
 */
import { GET_ANALYSIS_INFO } from '@korvane/portfolio';
import { useQuery } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';

/** Shows how many of the allowed analyses the user has requested. */
export const AnalysesUsed = () => {
  const { t } = useTranslation();
  const info = useQuery(GET_ANALYSIS_INFO, { fetchPolicy: 'cache-first' }).data?.info;
  // Without info, as before the first response, the line takes no space.
  if (!info) return null;
  const { total, used } = info;
  return (
    <Typography color="secondary" size="small" style={styles.line}>
      {t('portfolio_analysis:analytics_used', { total, used })}
    </Typography>
  );
};

const styles = RStyleSheet.create({ line: { marginTop: 8 } });
