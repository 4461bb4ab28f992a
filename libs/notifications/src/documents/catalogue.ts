export {
  GetHasUnviewedNotificationsDocument as GET_HAS_UNVIEWED_NOTIFICATIONS,
  GetTransactionForNotificationDocument as GET_TRANSACTION_FOR_NOTIFICATION,
  UpdateNotificationDocument as READ_NOTIFICATION,
  ViewAndReadAllNotificationsDocument as VIEW_AND_READ_ALL_NOTIFICATIONS,
} from '@korvane/gql';
