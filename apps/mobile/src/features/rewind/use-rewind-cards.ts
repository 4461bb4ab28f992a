/*
 * Requests the yearly review pictures and remembers for whom this is already done. A module
 * variable holds the token, language and currency of the last complete set, and a reactive one
 * holds the session that turned out to have no data. The shared image hooks ask useIsDue whether
 * to fetch and get the request itself from useFetchCards. Both variables live outside the
 * components, so they survive when the screen is closed.
 */
import { ClientAuth } from '@korvane/auth';
import { useGetAggregatedCode } from '@korvane/portfolio';
import { makeVar, useReactiveVar } from '@korvane/query';
import { useUserCurrencySelector } from '@korvane/settings';
import {
  createGeneratedImagesHooks,
  fetchSharableCards,
  REWIND_CARDS_SERVER_ROUTES,
  SharedDashboardRewindCardKind,
} from '@korvane/sharing';
import { type Translate, useTranslation } from '@korvane/translations';
import { Analytics, EVENTS, Toast } from '@korvane/utils';
import type { SharablePicture } from '../../components/share/pictures/PicturesToShare';
import { ROUTE } from '../../navigation/route';
import { follow, navigationRef } from '../../navigation/service';
import { IMAGE_GENERATOR_HOST } from '../../utils/config';
import { type ReviewPeriod, useReviewPeriod } from './review-period';

const { stack, SHARE } = ROUTE.REWIND;

const { BEST_ASSET, COMMUNITY_COMPARISON, DIVIDENDS_CHART, PERFORMANCE } =
  SharedDashboardRewindCardKind;
const REWIND_CARDS_IN_ORDER = [PERFORMANCE, DIVIDENDS_CHART, BEST_ASSET, COMMUNITY_COMPARISON];

type CardQuery = ReviewPeriod & { uuid: string; lang: string; currency: string };

/**
 * Gives one request for each kind, with the portfolio code, period, language and currency in its
 * query.
 */
const mapUrls = ({ uuid, ...query }: CardQuery) =>
  REWIND_CARDS_IN_ORDER.map((kind) => ({
    kind,
    uri:
      IMAGE_GENERATOR_HOST +
      REWIND_CARDS_SERVER_ROUTES.DASHBOARD.buildFullRoute({ query: { uuid, kind, ...query } }),
  }));

/** The user and settings of the last complete set of pictures, which isn't requested again. */
let completeFor = '';

/** The session token of a user without data for the year. */
const emptyFor = makeVar<string | null>(null);

/** Returns whether the user is known to have no data for the review. */
export const useIsReviewEmpty = () => {
  const session = useReactiveVar(emptyFor);
  // The check for null matters when nobody is signed in: without it, a missing token could equal
  // the initial null and count as an empty review.
  return session !== null && session === ClientAuth.getToken();
};

/**
 * Returns a function that gives the user and settings for which pictures would be generated now.
 */
const useGetOccasion = () => {
  const { language } = useTranslation().i18n;
  const currency = useUserCurrencySelector();
  // The token is read when the function is called, not when the component renders, so a sign-in in
  // between is noticed.
  return () => JSON.stringify([ClientAuth.getToken(), language, currency]);
};

/**
 * A change of language or currency makes the pictures due again, as does another user.
 */
const useIsDue = () => {
  const isOffered = Boolean(useReviewPeriod());
  const getOccasion = useGetOccasion();
  return () => isOffered && completeFor !== getOccasion();
};

const useFetchCards = ({ startDate, endDate }: Partial<ReviewPeriod>) => {
  const { t, i18n } = useTranslation();
  const lang = i18n.language;
  const currency = useUserCurrencySelector();
  const getCode = useGetAggregatedCode();
  const getOccasion = useGetOccasion();
  const isOffered = Boolean(useReviewPeriod());

  const fetch = async (tools: Tools) => {
    // Without a period it stops here, before the error, progress or remembered set is changed.
    if (!startDate || !endDate) return undefined;
    const query = { lang, currency, startDate, endDate };
    return fetchCards(query, { ...tools, getCode, getOccasion, t });
  };
  // The function fetch doesn't use isOffered, but the answer of useIsDue changes with it.
  return { inputs: [lang, currency, startDate, endDate, isOffered], fetch };
};

type Tools = {
  setError: (message: string | null) => void;
  setProgress: (next: number | ((progress: number) => number)) => void;
};

type Helpers = Tools & {
  getCode: ReturnType<typeof useGetAggregatedCode>;
  getOccasion: () => string;
  t: Translate;
};

const fetchCards = async (
  { startDate, endDate, ...query }: Omit<CardQuery, 'uuid'>,
  { getCode, getOccasion, setError, setProgress, t }: Helpers,
) => {
  // Taken before the first await, to be compared with the state after the requests.
  const occasion = getOccasion();
  // Forgotten first, so that a request that fails or is incomplete leaves the pictures due.
  completeFor = '';
  setError(null);
  // The ring shows a beginning before the first picture has arrived.
  setProgress(0.1);
  try {
    const uuid = await getCode();
    if (!uuid) {
      setError(t('rewind:fetch_error'));
      return undefined;
    }
    const requests = mapUrls({ uuid, startDate, endDate, ...query });
    const cards = await fetchSharableCards(requests, setProgress);
    // Another user may have signed in.
    if (getOccasion() !== occasion) return undefined;
    // An empty answer marks this session, and an answer with pictures removes the mark. Neither
    // happens after an error, because the request then throws before this line.
    emptyFor(cards.length === 0 ? (ClientAuth.getToken() ?? null) : null);
    if (cards.length === 0) return cards;
    // With three of four pictures the cards are returned, but the next opening requests the set
    // again.
    if (cards.length === REWIND_CARDS_IN_ORDER.length) completeFor = occasion;
    Analytics.log(EVENTS.REWIND_CREATED);
    if (!isReviewOpen()) announce(t('rewind:generation_completed'), { startDate, endDate });
    return cards;
  } catch (error) {
    setError(t('rewind:fetch_error'));
    // The message is for the screen. The caller still receives the failure itself.
    throw error;
  }
};

/**
 * Read when the pictures are ready, since the user may have left the screen in the meantime.
 */
const isReviewOpen = () => navigationRef.current?.getCurrentRoute()?.name === SHARE;

/** Tells users who have left the screen that the pictures are ready. */
const announce = (text: string, period: ReviewPeriod) =>
  Toast.success({
    text,
    onPress() {
      Analytics.log(EVENTS.REWIND_OPENED);
      follow([stack, { screen: SHARE, params: period }]);
    },
  });

/** Returns the available pictures of a year in their order. */
export const {
  useGeneratedImagesList: useRewindCardsList,
  useTryGetGeneratedImages: useTryGetRewindCards,
} = createGeneratedImagesHooks<SharablePicture, Partial<ReviewPeriod>>({
  canRefetch: true,
  useFetchAllowed: useIsDue,
  useFetchGeneratedImages: useFetchCards,
});
