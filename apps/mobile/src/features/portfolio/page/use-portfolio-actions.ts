import { useTranslation } from '@korvane/translations';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import type { Action } from '../../../components/ActionsRow';
import { useAuthPermission } from '../../../components/GuestSheet/use-auth-permission';
import { openPortfolioImport } from '../../../navigation/open-portfolio-import';
import { openTransactionForm } from '../../../navigation/open-transaction-form';
import { TEST_IDS } from '../../../test-ids';

const { ADD_NEW_PORTFOLIO_CTA, ADD_NEW_TRANSACTION_CTA } = TEST_IDS.PORTFOLIO_SCREEN;

/** The buttons that add a portfolio or a transaction. */
export const usePortfolioActions = (portfolioUUID: string): Action[] => {
  const { t } = useTranslation();
  return [
    {
      key: 'portfolio',
      title: t('dashboard:add_new_portfolio_button'),
      onPress: useAuthPermission(openPortfolioImport),
      Icon: ChevronRightOutlined,
      testID: ADD_NEW_PORTFOLIO_CTA,
    },
    {
      key: 'transaction',
      title: t('dashboard:add_new_transaction_button'),
      onPress: useAuthPermission(() => openTransactionForm(portfolioUUID)),
      Icon: ChevronRightOutlined,
      testID: ADD_NEW_TRANSACTION_CTA,
    },
  ];
};
