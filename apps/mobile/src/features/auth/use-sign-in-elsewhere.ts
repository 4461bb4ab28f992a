import { Logger } from '@korvane/utils';
import { useEffect, useEffectEvent } from 'react';
import { useInterruption } from '../../store/selectors/helpers';
import { useOnLogin } from './use-on-login';

/** Whoever signs in again in one window of a browser goes on in all that were interrupted. */
export const useSignInElsewhere = () => {
  const token = useInterruption()?.nextToken;
  const onLogin = useEffectEvent(useOnLogin());

  useEffect(() => {
    // What fails here leaves the login open.
    if (token) onLogin({ token }).catch(Logger.error);
  }, [token]);
};
