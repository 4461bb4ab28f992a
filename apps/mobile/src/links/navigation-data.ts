import { GET_MY_USERNAME } from '@korvane/profile';
import { FOR_SCREENS } from '@korvane/query';
import { Logger } from '@korvane/utils';
import { ROUTE } from '../navigation/route';
import type { Destination } from '../navigation/route-params';
import { services } from '../store/services';
import { mapWebAppRoutesToNavigationData, type Query } from './web-app-routes';

const { AUTH, MAIN, SETTINGS, SHARED_ROUTES } = ROUTE;
const { PROFILE } = SHARED_ROUTES.PROFILE;

/** Screens that are only for guests. */
const FOR_GUESTS: (string | undefined)[] = [AUTH.LOGIN, AUTH.WELCOME];

/** Nested parameters of any depth, because the exact types of the routes don't matter here. */
type NestedParams = { screen?: string; username?: string; params?: NestedParams };

/** The screen for an address of the web application, or null. */
export const getNavigationDataFromWebAppUrl = async (url: string) => {
  try {
    const { pathname, search } = new URL(url);
    const target = await getNavigationDynamicParams(
      mapWebAppRoutesToNavigationData(pathname, readQuery(search)),
    );
    return target[0] === null ? null : target;
  } catch (error) {
    Logger.error(error);
    return null;
  }
};

/**
 * Adjusts the target of a link to the user:
 * - The username "me" becomes the user's own. For guests, there is no such screen.
 * - Signed-in users see the feed instead of the sign-in and the invitation.
 * - Guests can confirm a new e-mail address, too, because the mail may be read on another device.
 */
export const getNavigationDynamicParams = async (
  target: Destination | [null],
): Promise<Destination | [null]> => {
  const [route, tab] = target as [route: string | null, tab?: NestedParams];
  if (tab?.screen === SETTINGS.EMAIL_VERIFICATION && !isSignedIn())
    return [AUTH.stack, tab] as Destination;
  if (route === AUTH.stack && FOR_GUESTS.includes(tab?.screen) && isSignedIn())
    return [MAIN.stack, { screen: MAIN.HOME.stack }];
  const { screen, params } = tab?.params ?? {};
  if (!route || screen !== PROFILE || params?.username !== 'me') return target;

  const username = await fetchMyUsername();
  if (!username) return [null];
  return [
    route,
    { ...tab, params: { ...tab?.params, params: { ...params, username } } },
  ] as Destination;
};

const isSignedIn = () => Boolean(services.store.getState().auth.token);

const fetchMyUsername = async () => {
  if (!isSignedIn()) return undefined;
  try {
    const { data } = await services.graphql.query({
      query: GET_MY_USERNAME,
      context: FOR_SCREENS,
    });
    return data?.profile?.username;
  } catch {
    return undefined;
  }
};

/** A name without "=" has the value null, one with nothing after "=" an empty text. */
function readQuery(search: string): Query {
  const query = new Map<string, Query[string]>();
  for (const pair of search.slice(1).split('&').filter(Boolean)) {
    const [[name = '', text = ''] = []] = new URLSearchParams(pair);
    const value = pair.includes('=') ? text : null;
    const known = query.get(name);
    query.set(name, known === undefined ? value : [known, value].flat());
  }
  return Object.fromEntries(query);
}
