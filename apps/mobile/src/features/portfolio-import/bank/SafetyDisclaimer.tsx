import type { ImportOverview } from '@korvane/connections';
import { type TextKey, useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography, useTheme } from '@korvane/ui-kit';
import type { IconElement } from '@korvane/ui-kit/icons/create-icon';
import { LockOutlined } from '@korvane/ui-kit/icons/LockOutlined';
import { RefreshOutlined } from '@korvane/ui-kit/icons/RefreshOutlined';
import { ZapOutlined } from '@korvane/ui-kit/icons/ZapOutlined';
import { View } from 'react-native';
import { Bold } from '../../../controls/Bold';
import { SvgContainer } from '../../../controls/SvgContainer';
import {
  type DisclaimerText,
  getAccessibleInformationLocale,
  getFutureUpdatesLocale,
} from './disclaimer-texts';

/** Explains what a connection can read, and that it can't move money. */
export const SafetyDisclaimer = ({ overview }: { overview: Partial<ImportOverview> }) => (
  <>
    <Item
      description={getAccessibleInformationLocale(overview)}
      icon={<ZapOutlined />}
      title="portfolio_import:safety_disclaimer_connect_header"
    />
    <Item
      description={getFutureUpdatesLocale(overview)}
      icon={<RefreshOutlined />}
      title="portfolio_import:safety_disclaimer_real_time_header"
    />
    <Item
      description={{ locale: 'portfolio_import:safety_disclaimer_no_access_description' }}
      icon={<LockOutlined />}
      title="portfolio_import:safety_disclaimer_no_access_header"
    />
  </>
);

type Props = {
  icon: IconElement;
  title: TextKey;
  description: DisclaimerText;
};

const Item = ({ icon, title, description }: Props) => {
  const { t } = useTranslation();
  const { palette } = useTheme();
  const backgroundColor = palette.portfolioImportSafetyDisclaimerBackground;
  return (
    <View style={styles.item}>
      <View style={[styles.circle, { backgroundColor }]}>
        <SvgContainer size={32}>{icon}</SvgContainer>
      </View>
      <View style={styles.text}>
        <Typography.Headline size="medium">{t(title)}</Typography.Headline>
        <Bold
          i18nKey={description.locale}
          parentProps={{ color: 'secondary', size: 'large' }}
          values={description.values}
        />
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  item: { flexDirection: 'row', gap: 16 },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 48,
    height: 48,
    borderRadius: 24,
  },
  text: { flex: 1, gap: 4 },
});
