export { fetchPreviews, fetchSharableCards } from './pictures/fetch-pictures';
export { createGeneratedImagesHooks } from './pictures/generated-images';
export {
  ABSOLUTE_VALUES_DEPENDENT,
  DEFAULT_CARDS_VIEWPORT,
  DEFAULT_DASHBOARD_CARDS_ORDER,
  GENERIC_SHARED_DASHBOARD_PREVIEW,
  type PreviewKind,
  SharedDashboardRewindCardKind,
  SharedDashboardSharableCardKind,
} from './pictures/picture-kinds';
export {
  getOrder,
  mapUrls,
  OG_CLIENT_ROUTES,
  REWIND_CARDS_CLIENT_ROUTES,
  REWIND_CARDS_SERVER_ROUTES,
  SHARABLE_CARDS_CLIENT_ROUTES,
  SHARABLE_CARDS_SERVER_ROUTES,
} from './pictures/picture-requests';
export {
  clearReferralCookie,
  getReferralCode,
  REFERRAL_MEDIUM,
  setReferralCodeToCookie,
} from './referral/referral-code';
export { useReferralLink } from './referral/use-referral-link';
export { useGetReferrals } from './referral/use-referrals';
export {
  bindShareSheet,
  logShareFailed,
  mergeAnalytics,
  openShare,
  SHARE_TIMEOUT,
  type ShareAnalytics,
  share,
} from './share';
export {
  buildEntityLink,
  buildEntityShareUrl,
  buildShareLink,
  getRouteFromType,
  type LinkQuery,
  ShareEntity,
} from './share-links';
export { MESSAGE_T_KEY, SUBJECT_T_KEY, useSharedLinkMessage } from './share-texts';
export { getSharingChannel } from './sharing-channels';
export { buildShortLink } from './short-link';
export { useShareEntityLink } from './use-share-entity-link';
export { useSharedCode } from './use-shared-code';
