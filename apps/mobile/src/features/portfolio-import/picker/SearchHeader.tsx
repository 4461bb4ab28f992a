/*
 * Chooses the heading above the source search. Users with a portfolio of their own get the title
 * with a disclaimer, others the title alone. The title text is the same in both cases.
 */
import { useDashboardsWithoutAggregated } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { InfoOutlined } from '@korvane/ui-kit/icons/InfoOutlined';
import { View } from 'react-native';
import { SvgContainer } from '../../../controls/SvgContainer';
import { HeaderTitle } from '../../../navigation/headers';

/** If the user has a portfolio, the header explains that it won't be changed. */
export const SearchHeader = () => {
  const { t } = useTranslation();
  // Samples don't count. A user with one sample gets the plain title, as does one without
  // dashboards; a sample and a real portfolio together lead to the disclaimer.
  const hasPortfolio = useDashboardsWithoutAggregated().some(({ is_sample }) => !is_sample);
  if (hasPortfolio) return <PortfolioDisclaimer />;
  return <PlainSearchHeader>{t('portfolio_import:add_new_portfolio')}</PlainSearchHeader>;
};

/**
 * Doesn't check for portfolios, so it can be used with a text of the caller's choice.
 */
export const PlainSearchHeader = ({ children }: { children: string }) => (
  <Typography.Headline headingLevel={1} style={styles.title}>
    {children}
  </Typography.Headline>
);

const PortfolioDisclaimer = () => {
  const { t } = useTranslation();
  return (
    <View style={styles.disclaimer}>
      <HeaderTitle title={t('portfolio_import:add_new_portfolio')} />
      <SvgContainer size={16} style={styles.icon}>
        <InfoOutlined />
      </SvgContainer>
      <Typography color="secondary" size="medium" style={styles.text}>
        {t('portfolio_import:add_new_portfolio_disclaimer')}
      </Typography>
    </View>
  );
};

/**
 * The text takes the width that the icon leaves, so a long disclaimer wraps beside it.
 */
const styles = RStyleSheet.create({
  title: { paddingHorizontal: 16, paddingBottom: 16 },
  disclaimer: { flexDirection: 'row', gap: 8, paddingHorizontal: 16, paddingBottom: 16 },
  icon: { marginTop: 2 },
  text: { flex: 1 },
});
