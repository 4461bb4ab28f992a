import { ClientAuth, type FetchedUser, GET_USER, readUserQuery } from '@korvane/auth';
import { AGGREGATED, getDashboards, useRefreshPortfolios } from '@korvane/portfolio';
import {
  getGraphQlNativeErrorStatusCode,
  lookUp,
  type QueryClient,
  takeTurn,
  useQueryClient,
  withoutClientFields,
} from '@korvane/query';
import { currentTaxRateSelector } from '@korvane/settings';
import { Logger } from '@korvane/utils';
import { isEqual } from 'es-toolkit/predicate';
import { getCurrency } from '../../store/selectors/settings';
import { services } from '../../store/services';
import { endLostSession } from './end-lost-session';
import { onFetchedUser, storeUser } from './on-fetched-user';

/** The API's status for an account that was closed. The client handles a rejected token, 401. */
const FORBIDDEN = 403;

/**
 * What the answer contains, as `takeTurn` names it. So the user is loaded after earlier changes of
 * the settings and before later ones, and an older answer never undoes a change.
 */
const RECORDS = ['User', 'FeedSettings', 'Profile'];

const USER = withoutClientFields(GET_USER);

/**
 * Returns a function that loads the signed-in user, whom another device may have changed. All that
 * is known stays on the screen meanwhile. If the session ends first, the promise stays pending.
 */
export const useRenewUser = () => {
  const queryClient = useQueryClient();
  const refreshPortfolios = useRefreshPortfolios();

  /** Resolves to undefined if the user has changed something while the API was answering. */
  const ask = async () => {
    const token = ClientAuth.getToken();
    const isKnown = readUserQuery(queryClient) !== null;
    const { auth, settings } = services.store.getState();
    const { data, error } = await queryClient.query(USER, {
      ...lookUp(),
      errorPolicy: 'all',
      fetchPolicy: 'no-cache',
    });
    if (!data?.me) {
      if (!error || getGraphQlNativeErrorStatusCode(error) === FORBIDDEN) endLostSession();
      throw error ?? new Error('The API knows no user for this token.');
    }
    // An answer in parts is enough for a start, but mustn't remove what is known.
    if (isKnown && error) throw error;
    queryClient.getCache().writeQuery({ query: USER, data });
    const now = services.store.getState();
    if (now.auth.user !== auth.user || now.settings !== settings) return undefined;
    const fetched = data as FetchedUser;
    if (isKnown) storeUser(fetched);
    else await onFetchedUser(token, fetched);
    return fetched;
  };

  return async () => {
    const terms = readTerms(queryClient);
    let user: FetchedUser | undefined;
    while (!user) user = await takeTurn(queryClient, { records: RECORDS }, ask);
    if (!isEqual(readTerms(queryClient), terms)) {
      const all = getDashboards(queryClient).map(({ uuid }) => uuid);
      refreshPortfolios([AGGREGATED, ...all]).catch(Logger.error);
      // The tax allowances are returned in the user's currency.
      queryClient
        .refetchQueries('active', ({ queryName }) => queryName === 'getDashboards')
        .catch(Logger.error);
    }
    return user;
  };
};

/** The settings on which the figures of all portfolios depend. */
const readTerms = (queryClient: QueryClient) => [
  getCurrency(),
  currentTaxRateSelector(queryClient),
];
