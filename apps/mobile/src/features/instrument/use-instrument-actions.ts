import type { InstrumentDetails } from '@korvane/instruments';
import { useWatchlist } from '@korvane/markets';
import { getFirstNotSampleDashboardUuid } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { ChevronRightOutlined } from '@korvane/ui-kit/icons/ChevronRightOutlined';
import { StarFilled } from '@korvane/ui-kit/icons/StarFilled';
import { StarOutlined } from '@korvane/ui-kit/icons/StarOutlined';
import { Logger, Toast } from '@korvane/utils';
import { useState } from 'react';
import type { Action } from '../../components/ActionsRow';
import { useAuthPermission } from '../../components/GuestSheet/use-auth-permission';
import { getTransactionFormCategory } from '../../components/transactions/form-categories';
import { openTransactionForm } from '../../navigation/open-transaction-form';
import { useNavigation } from '../../navigation/use-navigation';
import { useCurrency } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';

const { ADD_TRANSACTION, WATCHLIST_SWITCHER } = TEST_IDS.SECURITY_DETAILS;

/** Returns the buttons below the chart. */
export const useInstrumentActions = (instrument: InstrumentDetails): Action[] => {
  const { t } = useTranslation();
  const watch = useWatchAction(instrument.symbol);
  const [isAdding, addTransaction] = useAddTransaction(instrument);
  return [
    watch,
    {
      key: 'transaction',
      title: t('instrument:add_transaction'),
      Icon: ChevronRightOutlined,
      onPress: useAuthPermission(addTransaction),
      disabled: isAdding,
      loading: isAdding,
      testID: ADD_TRANSACTION,
    },
  ];
};

const useWatchAction = (isin: string): Action => {
  const { t } = useTranslation();
  const { initialLoading, isInWatchlist, loading, toggleItem } = useWatchlist({
    currency: useCurrency(),
    extended: false,
    notifications: true,
    skipForUnauthorized: true,
  });
  const isWatched = isInWatchlist(isin);
  return {
    key: 'watchlist',
    title: t(isWatched ? 'instrument:remove_watchlist' : 'instrument:add_to_watchlist'),
    Icon: isWatched ? StarFilled : StarOutlined,
    onPress: useAuthPermission(() => toggleItem({ isin })),
    disabled: initialLoading,
    loading: loading && !initialLoading,
    testID: WATCHLIST_SWITCHER,
  };
};

/** Opens the transaction form with the instrument, for the first portfolio. */
const useAddTransaction = (instrument: InstrumentDetails) => {
  const client = useQueryClient();
  const { ifStillHere } = useNavigation();
  const [isAdding, setIsAdding] = useState(false);
  const add = async () => {
    setIsAdding(true);
    try {
      const { category: kind, logo, logo_dark, name, short_name, symbol, ticker } = instrument;
      const category = getTransactionFormCategory(kind);
      const params = {
        instrument: { category: kind, logo, logo_dark, name, short_name, symbol, ticker },
        category,
        defaultActiveTab: category,
      };
      ifStillHere(openTransactionForm)(await getFirstNotSampleDashboardUuid(client), params);
    } catch (error) {
      Logger.error(error);
      Toast.error();
    }
    setIsAdding(false);
  };
  return [isAdding, add] as const;
};
