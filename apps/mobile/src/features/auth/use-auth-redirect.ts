import { useIsLoggedIn } from '@korvane/auth';
import { useEffect } from 'react';
import { returnTo } from '../../navigation/service';
import { clearRedirect } from '../../store/helpers-slice';
import { services } from '../../store/services';

/** Returns to the screen from which a guest was sent to the sign-in. */
export const useAuthRedirect = () => {
  const isLoggedIn = useIsLoggedIn();

  useEffect(() => {
    const { redirect } = services.store.getState().helpers;
    if (!isLoggedIn || !redirect) return;
    returnTo(redirect);
    services.store.dispatch(clearRedirect());
  }, [isLoggedIn]);
};
