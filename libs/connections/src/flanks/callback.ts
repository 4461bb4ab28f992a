import { isObject, readUrl, TinyRoute } from '@korvane/utils';

const { forRoute } = TinyRoute.withQuery();

/** The addresses that the page of Flanks opens at its end. The second one is for web views. */
export const FLANKS_CONNECTION_CALLBACK_ROUTE = forRoute('/portfolio-import/connection/flanks');
export const FLANKS_CONNECTION_CALLBACK_ROUTE_W = forRoute('/portfolio-import/connection/flanks/w');

export const FlanksOAuthStatus = {
  SUCCESS: 'SUCCESS',
  CANCELLED: 'CANCELLED',
  ERROR_DELAYED: 'ERROR_DELAYED',
  ERROR_FLANKS_INTERNAL: 'ERROR_FLANKS_INTERNAL',
} as const;

export const FlanksOauthError = { INTERNAL_ERROR: 'INTERNAL_ERROR' } as const;

export type FlanksOAuthData =
  | { status: typeof FlanksOAuthStatus.SUCCESS; code: string }
  | { status: Exclude<keyof typeof FlanksOAuthStatus, 'SUCCESS'> };

/** The result as a message, for pages whose address can't be observed. */
export type FlanksOAuthMessage = FlanksOAuthData & { type: typeof FLANKS_OAUTH_MESSAGE_TYPE };
export const FLANKS_OAUTH_MESSAGE_TYPE = 'FLANKS';

export const createFlanksOAuthMessage = (data: FlanksOAuthData): FlanksOAuthMessage => ({
  type: FLANKS_OAUTH_MESSAGE_TYPE,
  ...data,
});

export const isFlanksOAuthMessage = (message: unknown): message is FlanksOAuthMessage =>
  isObject(message) && message.type === FLANKS_OAUTH_MESSAGE_TYPE;

type Query = Partial<Record<string, string | number>>;

/** Converts the parameters of the address to a result. */
export const getFlanksOAuthData = ({ code = '', delayed, error }: Query): FlanksOAuthData => {
  if (error === FlanksOauthError.INTERNAL_ERROR) {
    return { status: FlanksOAuthStatus.ERROR_FLANKS_INTERNAL };
  }
  if (delayed) return { status: FlanksOAuthStatus.ERROR_DELAYED };
  return { status: FlanksOAuthStatus.SUCCESS, code: String(code) };
};

/** Reads the result from an address. Returns null for other addresses. */
export const tryParseFlanksQuery = (link: string): FlanksOAuthData | null => {
  const url = readUrl(link);
  if (!url) return null;
  const address = url.pathname + url.search;
  const route = [FLANKS_CONNECTION_CALLBACK_ROUTE, FLANKS_CONNECTION_CALLBACK_ROUTE_W].find(
    ({ matches }) => matches(address),
  );
  const parsed = route?.parseFullRoute(address);
  return parsed ? getFlanksOAuthData(parsed.query) : null;
};

/** Adds the errors that the application can handle to the address of the page. */
export const withFlowParams = (link: string) => {
  if (!link) return link;
  const url = new URL(link);
  url.searchParams.append('rollback', Object.values(FlanksOauthError).join(','));
  return url.href;
};
