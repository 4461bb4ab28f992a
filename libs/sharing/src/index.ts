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
