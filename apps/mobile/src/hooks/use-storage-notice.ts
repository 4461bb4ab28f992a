import { useIsLoggedIn } from '@korvane/auth';
import { translate } from '@korvane/translations';
import { Toast } from '@korvane/utils';
import { useEffect } from 'react';
import { useHasStorageFailed } from '../store/selectors/helpers';

/** Warns signed-in users that the device can't store anything. */
export const useStorageNotice = () => {
  const hasFailed = useHasStorageFailed();
  const isLoggedIn = useIsLoggedIn();

  useEffect(() => {
    if (!hasFailed || !isLoggedIn) return;
    Toast.error({ text: translate('errors:storage_failed'), duration: 10_000 });
  }, [hasFailed, isLoggedIn]);
};
