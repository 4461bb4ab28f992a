import {
  DashboardFields,
  getFirstInvestingDate,
  useDashboard,
  useDashboardPerformance,
  usePortfolioContext,
} from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { formatNumber, formatRelativeValue } from '@korvane/utils';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { Divider } from '../../../controls/Divider';
import { useCurrency } from '../../../store/selectors/settings';
import { SharedProfileCard } from './SharedProfileCard';

/** Shows the owner of a shared portfolio, unless hidden, and its main figures. */
export const SharedPortfolioHeader = () => {
  const { t, i18n } = useTranslation();
  const { uuid } = usePortfolioContext();
  const currency = useCurrency();
  const profile = useDashboard(uuid, DashboardFields.PROFILE);
  const positions = useDashboard(uuid, DashboardFields.POSITIONS);
  const sold = useDashboard(uuid, DashboardFields.SOLD).total;
  const dividends = useDashboard(uuid, DashboardFields.DIVIDENDS_RECEIVED);
  const { relative } = useDashboardPerformance(uuid).total;
  const locale = i18n.language;
  return (
    <View>
      {profile && <SharedProfileCard profile={profile} />}
      <View style={styles.figures}>
        <View style={styles.first}>
          <Figure title={t('dashboard:total_dividends')}>
            <PortfolioSensitiveInfo sensitive>
              <Value>
                {formatNumber(dividends, { currency, locale, maximumFractionDigits: 2 })}
              </Value>
            </PortfolioSensitiveInfo>
          </Figure>
          <Figure title={t('dashboard:positions')}>
            <Value>{positions.length}</Value>
          </Figure>
        </View>
        <View style={styles.second}>
          <Figure title={t('dashboard:total_return')}>
            <Value>
              {formatRelativeValue({ value: relative * 100 || 0, locale, signDisplay: 'auto' })}
            </Value>
          </Figure>
          <Figure title={t('dashboard:investing_since')}>
            <Value>{getFirstInvestingDate([...positions, ...sold], locale)}</Value>
          </Figure>
        </View>
      </View>
      <Divider />
    </View>
  );
};

const Figure = ({ title, children }: { title: string; children: ReactNode }) => (
  <View style={styles.figure}>
    <Typography color="secondary" numberOfLines={1} size="medium">
      {title}
    </Typography>
    {children}
  </View>
);

const Value = ({ children }: { children: number | string }) => (
  <Typography.Headline size="small">{children}</Typography.Headline>
);

const styles = RStyleSheet.create({
  figures: { flexDirection: 'row', padding: 16 },
  first: { width: '40%', gap: 20 },
  second: { flex: 1, gap: 20 },
  figure: { alignItems: 'flex-start', gap: 4 },
});
