import { getRefusalReason, NotSignedIn, useSocialLoginFlow } from '@korvane/auth';
import { getReferralCode } from '@korvane/sharing';
import { Logger, Toast } from '@korvane/utils';
import { getDeviceHeaders } from '../request-headers';
import { useOnLogin } from '../use-on-login';
import { PROVIDERS } from './providers';

/** Signs in or registers with a provider. */
export const useSocialLogin = () =>
  useSocialLoginFlow({
    providers: PROVIDERS,
    onSuccess: useOnLogin(),
    onError: showError,
    getReferralCode,
    headers: getDeviceHeaders(),
  });

/** Shows nothing if the user has closed the provider's page. */
const showError = (failure: unknown) => {
  if (failure instanceof NotSignedIn) return;
  Toast.error({ text: getRefusalReason(failure) });
  Logger.error(failure);
};
