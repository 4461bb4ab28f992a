import { ExchangeSlug } from '@korvane/connections';
import { Logger } from '@korvane/utils';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';

const { BINANCE_CONNECTION_FORM, COINBASE_CONNECTION_FORM } = ROUTE.PORTFOLIO_IMPORT;

/** Returns a function that opens the form of an exchange, or goes back if there is none. */
export const useExchangeForm = (slug: string | null | undefined) => {
  const { goBack, navigate } = useNavigation();
  return () => {
    if (slug === ExchangeSlug.COINBASE) return navigate(COINBASE_CONNECTION_FORM);
    if (slug === ExchangeSlug.BINANCE) return navigate(BINANCE_CONNECTION_FORM);
    goBack();
    Logger.warn(`Unknown slug at api flow, slug is ${slug}`);
  };
};
