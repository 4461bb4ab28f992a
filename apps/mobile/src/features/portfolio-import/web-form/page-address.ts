import { WEBVIEW_WEB_FORM_CONNECTION_ROUTE_SERVICE } from '@korvane/connections';
import { useFeatureFlag } from '@korvane/utils';
import { ATTEMPT_COOKIE } from '../../../components/web-view/page-cookies';
import { WEB_APP_URL, WEB_FORM_TEST_ENV_ORIGIN } from '../../../utils/config';

/**
 * The addresses by which the page reports its result. The host doesn't exist, so they never load.
 */
const RESULT_ORIGIN = 'https://korvane-web-form';
export const REDIRECT_URL = `${RESULT_ORIGIN}/callback`;
export const ABORT_URL = `${RESULT_ORIGIN}/abort`;

type Query = Record<'abortUrl' | 'broker' | 'redirectUrl' | 'uuid', string>;

export const getWebFormApiConnectionUrl = (origin: string, query: Query) =>
  origin + WEBVIEW_WEB_FORM_CONNECTION_ROUTE_SERVICE.buildFullRoute({ query });

/** Returns the origin of the web forms. */
export const useWebFormOrigin = () =>
  useFeatureFlag('use_web_form_test_env') ? WEB_FORM_TEST_ENV_ORIGIN : WEB_APP_URL;

/**
 * With these cookies, the page knows that the application has opened it, uses the same theme and
 * doesn't ask about cookies.
 */
export const getCommonCookies = ({ dark, uuid }: { dark: boolean; uuid: string }) => ({
  [ATTEMPT_COOKIE]: uuid,
  'cookie_control.seen': 'true',
  'korvane-ui-kit-color-scheme': dark ? 'dark' : 'light',
  'korvane-ui-kit-mode': 'manual',
});
