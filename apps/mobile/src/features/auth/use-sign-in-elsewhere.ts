import { Logger } from '@korvane/utils';
import { useEffect, useEffectEvent } from 'react';
import { useInterruption } from '../../store/selectors/helpers';
import { useOnLogin } from './use-on-login';

/** Signs in automatically when the user has signed in again in another window of the browser. */
export const useSignInElsewhere = () => {
  const token = useInterruption()?.nextToken;
  const onLogin = useEffectEvent(useOnLogin());

  useEffect(() => {
    // After a failure, the login screen stays open.
    if (token) onLogin({ token }).catch(Logger.error);
  }, [token]);
};
