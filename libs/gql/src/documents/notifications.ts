/*
 * Marks notifications as read, checks for unseen items and loads the transaction that a
 * notification refers to.
 */
import { graphql } from '../generated';

export const READ_NOTIFICATION = graphql(`
  mutation updateNotification($id: Int!, $payload: NotificationUpdateInput!) {
    updateNotification(id: $id, payload: $payload) {
      id
      read
    }
  }
`);

/**
 * Two counts travel in one request. Just `count` is selected, so `limit: 1` keeps the page behind
 * it small.
 */
export const GET_HAS_UNVIEWED_NOTIFICATIONS = graphql(`
  query getHasUnviewedNotifications {
    notifications: getNotifications(limit: 1, offset: 0, viewed: false) {
      count
    }
    followers: getPendingFollowers(limit: 1, offset: 0) {
      count
    }
  }
`);

/**
 * There is no selection set because the mutation returns a leaf value, not an object.
 */
export const VIEW_AND_READ_ALL_NOTIFICATIONS = graphql(`
  mutation viewAndReadAllNotifications($payload: ViewAndReadAllNotificationsInput!) {
    viewAndReadAllNotifications(payload: $payload)
  }
`);

export const GET_TRANSACTION_FOR_NOTIFICATION = graphql(`
  query getTransactionForNotification($id: Int!) {
    transaction: getTransaction(id: $id) {
      id
      transaction_type
      instrument {
        symbol
        logo
        logo_dark
        short_name
      }
    }
  }
`);
