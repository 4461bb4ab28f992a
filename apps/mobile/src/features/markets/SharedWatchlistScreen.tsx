/*
 * Loads the watchlist behind the route's `code` and shows it without editing. A missing code or a
 * refusal leads to the not-found screen. Other errors go to the list, which offers a retry if it
 * has no rows. The loaded profile replaces the empty header with one that names the owner.
 */
import { useGetSharedWatchlistItemsQuery } from '@korvane/markets';
import { isRefusal } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import { NotFoundScreen } from '../../components/NotFoundScreen';
import { ProfileHeaderInfo } from '../../components/people/ProfileHeaderInfo';
import { Page } from '../../controls/Page';
import { Header } from '../../navigation/headers';
import { makeScreen } from '../../navigation/make-screen';
import { ROUTE } from '../../navigation/route';
import { useNavigation } from '../../navigation/use-navigation';
import { useCurrency } from '../../store/selectors/settings';
import { SharedWatchlistHeader } from './SharedWatchlistHeader';
import { useRenewedList } from './use-renewed-list';
import { Watchlist } from './watchlist/Watchlist';

declare module '../../navigation/route-params' {
  interface RouteParams {
    [ROUTE.MAIN.MARKETS.SHARED]: { code: string };
  }
}

const SharedWatchlist = ({ code }: { code?: string }) => {
  const { t } = useTranslation();
  const { navigate } = useNavigation();
  // Without a code the query is skipped, so the fallback in `variables` is never sent.
  const { error, loading, profile, refetch, renew, watchlist } = useGetSharedWatchlistItemsQuery({
    skip: !code,
    variables: { code: code ?? '', currency: useCurrency() },
  });
  // `refetch` serves pull to refresh, a long absence and a new day, while `renew` runs on the
  // timer of the visible list.
  const renewal = useRenewedList(refetch, renew);

  // Must stay below the hooks, which React needs in the same order on each render.
  if (!code || isRefusal(error)) return <NotFoundScreen title={t('not_found:watchlist')} />;

  // A profile without a username has no page to open, so the press does nothing.
  const openProfile = () => {
    const { username } = profile ?? {};
    if (username) navigate(ROUTE.SHARED_ROUTES.PROFILE.PROFILE, { username });
  };
  return (
    <Page hasNavigation>
      {profile && (
        <Header>
          <SharedWatchlistHeader
            center={
              <ProfileHeaderInfo
                description={
                  <Typography.Headline color="secondary" size="small">
                    {t('tools:shared_watchlist')}
                  </Typography.Headline>
                }
                onPress={openProfile}
                profile={profile}
              />
            }
          />
        </Header>
      )}
      <Watchlist
        {...renewal}
        emptyText={t('profile:empty_watchlist')}
        failed={Boolean(error)}
        list={watchlist}
        loading={loading}
      />
    </Page>
  );
};

/** Shows a watchlist that another user has shared. */
export const SharedWatchlistScreen = makeScreen(SharedWatchlist, { safeAreaProps: { skip: true } });
