import { useLoginQuery } from '@korvane/auth';
import { getDeviceHeaders } from './request-headers';
import { useOnLogin } from './use-on-login';

type Options = { onError?(error: unknown): void };

/** Signs in with e-mail and password, and opens the next screen. */
export const useLogin = ({ onError }: Options = {}) =>
  useLoginQuery({ onLogin: useOnLogin(), onError, headers: getDeviceHeaders() });
