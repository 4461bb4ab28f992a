import { useIsLoggedIn } from '@korvane/auth';
import { useEffect } from 'react';
import { navigate } from '../../navigation/service';
import { services } from '../../start/services';
import { clearRedirect } from '../../start/store/helpers-slice';

/** Takes whoever has signed in back to what they were about to do. */
export const useAuthRedirect = () => {
  const isLoggedIn = useIsLoggedIn();

  useEffect(() => {
    const { redirect } = services.store.getState().helpers;
    if (!isLoggedIn || !redirect) return;
    navigate(redirect.name, redirect.params);
    services.store.dispatch(clearRedirect());
  }, [isLoggedIn]);
};
