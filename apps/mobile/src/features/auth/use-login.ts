import { useLoginQuery } from '@korvane/auth';
import { getDeviceHeaders } from './request-headers';
import { useOnLogin } from './use-on-login';

type Options = Pick<Parameters<typeof useLoginQuery>[0], 'onError' | 'onUnconfirmed'>;

/** Signs in with e-mail and password, and opens the next screen. */
export const useLogin = (options: Options = {}) =>
  useLoginQuery({ ...options, onLogin: useOnLogin(), headers: getDeviceHeaders() });
