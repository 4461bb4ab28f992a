export {
  type FollowAnswer,
  useAnswerOnFollowRequest,
  useBulkAnswerOnFollowRequests,
} from './actions/use-answer-on-follow-request';
export { useReadNotification } from './actions/use-read-notification';
export { useViewAllNotifications } from './actions/use-view-all-notifications';
export { cacheResolvers } from './cache-resolvers';
export {
  createActivityItemDictFromDataItems,
  getNotificationContent,
  mapInstrumentsFromResults,
} from './contents';
export { GET_HAS_UNVIEWED_NOTIFICATIONS } from './documents/catalogue';
export { GET_NOTIFICATION_SENDERS, GET_NOTIFICATIONS } from './documents/notifications';
export { canBeGrouped, PENDING_FOLLOWERS_LIMIT } from './grouping';
export { CONTENT_TYPE, isNotificationType, NotificationType } from './notification-type';
export { getFollowers, toNotification } from './pending-notification';
export {
  SENDERS_LIMIT,
  useInstrumentActivitiesFromNotification,
  useNotificationSenders,
  useReactionsFromNotification,
  useTransactionForNotification,
} from './reading/details';
export { useCurrentItems } from './reading/use-current-items';
export { useHasUnviewedNotifications } from './reading/use-has-unviewed-notifications';
export { useNotifications } from './reading/use-notifications';
export {
  usePendingFollowers,
  usePendingFollowersNotifications,
} from './reading/use-pending-followers';
export type {
  NotificationActivity,
  NotificationContext,
  NotificationData,
  NotificationReaction,
  NotificationRecord,
  PendingFollower,
} from './record';
