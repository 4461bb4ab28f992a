import { useTranslation } from '@korvane/translations';
import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { AbsoluteReturn } from '../../../components/returns/AbsoluteReturn';
import { RelativeReturn } from '../../../components/returns/RelativeReturn';
import { ValueSkeleton } from '../../../components/returns/ValueSkeleton';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { useCurrency } from '../../../store/selectors/settings';
import { BaseRow } from './BaseRow';

type Props = {
  total: number;
  /** A fraction: 0.1 is 10 percent. */
  ttwror: number;
  loading?: boolean;
  totalTestID?: string;
  ttwrorTestID?: string;
  style?: StyleProp<ViewStyle>;
};

/** The total return in money, and the time-weighted return, which doesn't depend on deposits. */
export const PerformanceTotals = ({
  total,
  ttwror,
  loading = false,
  totalTestID,
  ttwrorTestID,
  style,
}: Props) => {
  const { t } = useTranslation();
  const currency = useCurrency();
  return (
    <View aria-busy={loading} style={[styles.rows, style]}>
      <BaseRow
        style={styles.row}
        testID={totalTestID}
        title={t('dashboard:performance_total')}
        titleProps={TITLE}
      >
        {loading ? (
          <ValueSkeleton />
        ) : (
          <PortfolioSensitiveInfo sensitive>
            <AbsoluteReturn currency={currency} size="medium" value={total} />
          </PortfolioSensitiveInfo>
        )}
      </BaseRow>
      <BaseRow
        helper={t('dashboard:performance_ttwror_desc')}
        style={styles.row}
        testID={ttwrorTestID}
        title={t('dashboard:performance_ttwror')}
        titleProps={TITLE}
      >
        {loading ? <ValueSkeleton /> : <RelativeReturn size="medium" value={ttwror * 100} />}
      </BaseRow>
    </View>
  );
};

const TITLE = { size: 'large', weight: 'bold' } as const;

const styles = RStyleSheet.create({ rows: { gap: 8 }, row: { height: 32 } });
