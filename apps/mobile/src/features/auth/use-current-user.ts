import { ClientAuth, readUserQuery } from '@korvane/auth';
import { useRetryWhenOnline } from '@korvane/platform';
import { renew, useQueryClient } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext, useEffect, useEffectEvent, useRef } from 'react';
import { useToken } from '../../store/selectors/user';
import { useRenewUser } from './use-renew-user';

/** After this time, the user is loaded again when they return, or open another screen. */
const FRESH_MS = { onReturn: 10_000, onScreen: 60_000 };

/**
 * Keeps what is known of the signed-in user up to date, because other devices change it, too.
 * Returns a function that loads the user at the start. If that fails, it goes on trying.
 */
export const useCurrentUser = () => {
  const queryClient = useQueryClient();
  const renewUser = useRenewUser();
  const navigation = useContext(NavigationContainerRefContext);
  const token = useToken();
  /** When the user was last requested. 0 if that has failed, and no further try is planned. */
  const askedAt = useRef(0);
  const latest = useRef<object>(undefined);

  const ask = async () => {
    askedAt.current = Date.now();
    try {
      return await renewUser();
    } catch (error) {
      if (readUserQuery(queryClient)) askedAt.current = 0;
      throw error;
    }
  };
  const load = () => {
    const attempt = { session: queryClient.getSession() };
    latest.current = attempt;
    const isWanted = () =>
      latest.current === attempt && queryClient.getSession() === attempt.session;
    // For a known user, the next occasion is early enough.
    return renew(ask, { isWanted, limit: readUserQuery(queryClient) ? 0 : undefined });
  };
  const loadIfOlder = (age: number) => {
    if (ClientAuth.isLoggedIn() && Date.now() - askedAt.current > age) load().catch(Logger.error);
  };

  useEffect(() => {
    // The sign-in has just loaded the user.
    if (token) askedAt.current = Date.now();
  }, [token]);
  useRetryWhenOnline(() => loadIfOlder(FRESH_MS.onReturn));
  const handleScreen = useEffectEvent(() => loadIfOlder(FRESH_MS.onScreen));
  useEffect(() => navigation?.addListener('state', () => handleScreen()), [navigation]);

  return load;
};
