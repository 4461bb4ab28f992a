import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { IS_API_LOCAL } from '../../utils/config';

/** Says that the prices are simulated while the application uses a local server. */
export const SimulatedPrices = () => {
  const { t } = useTranslation();
  if (!IS_API_LOCAL) return null;
  return (
    <Typography align="center" color="secondary" size="small" style={styles.line}>
      {t('instrument:simulated_prices')}
    </Typography>
  );
};

const styles = RStyleSheet.create({ line: { marginTop: 12 } });
