import { OVERVIEW_LIMIT, usePortfolioContext } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { Transactions } from '../../../components/transactions/Transactions';
import { TransactionsContext } from '../../../components/transactions/transactions-context';
import { ROUTE } from '../../../navigation/route';
import { navigate } from '../../../navigation/service';
import { TEST_IDS } from '../../../test-ids';
import { Section, SectionAction } from '../Section';
import { usePortfolioTransactionsOverviewContextValue } from './use-portfolio-transactions';

/** The section of a portfolio's page with its newest transactions. */
export const TransactionsOverview = memo(({ style }: { style?: StyleProp<ViewStyle> }) => {
  const { t } = useTranslation();
  const { uuid } = usePortfolioContext();
  const value = usePortfolioTransactionsOverviewContextValue(uuid);
  const showAll = value.count > OVERVIEW_LIMIT && (
    <SectionAction
      onPress={() => navigate(ROUTE.MAIN.DASHBOARD.TRANSACTIONS, { uuid })}
      testID={TEST_IDS.TRANSACTIONS.BUTTON}
    >
      {t('shared:show_all')}
    </SectionAction>
  );
  return (
    <Section
      style={style}
      testID={TEST_IDS.TRANSACTIONS.SECTION}
      title={t('transactions:transactions')}
      titleEnd={showAll}
    >
      <TransactionsContext value={value}>
        <Transactions overview />
      </TransactionsContext>
    </Section>
  );
});
