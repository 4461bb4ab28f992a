/*
 * Defines what is loaded for notifications: the list with a short preview of each context, and
 * queries that page through the senders, activities or reactions of one notification. The
 * fragments are spread by name, so a field added to Notification reaches getNotifications without
 * a change there.
 */
import { graphql } from '../generated';

export const ACTIVITY_LIST_RESPONSE = graphql(`
  fragment ActivityListResponse on ActivityListResponse {
    count
    results {
      ...BaseActivityNotification
    }
  }
`);

/**
 * The cache rules read several of these fields by their schema names. continueDown compares
 * created to keep newer entries out of a next page, and grouped is computed from
 * notification_type, data and count_senders, so these must stay selected.
 */
export const NOTIFICATION = graphql(`
  fragment Notification on Notification {
    id
    created
    type: notification_type
    notification_type
    senders {
      ...BaseProfile
    }
    data
    read
    viewed
    grouped
    count_senders
    recipient
    context {
      contextId
      ... on ActivityReactionsNotification {
        activity {
          id
          created
          description
          description_delta
          code
          language
          source
        }
        reactions(limit: 2, offset: 0, ordering: "-created") {
          ...ReactionListResponse
        }
      }
      ... on CommentReactionsNotification {
        comment {
          id
          message
          activity
          parent
        }
        reactions(limit: 2, offset: 0, ordering: "-created") {
          ...ReactionListResponse
        }
      }
      ... on NotificationInstrumentContext {
        activities(limit: 2, offset: 0) {
          ...ActivityListResponse
        }
      }
      ... on CommentedActivityNotificationContext {
        profile {
          id
          first_name
          last_name
          username
        }
        activity {
          code
        }
      }
    }
  }
`);

/**
 * renewLists takes a list with more results than limit as one with several pages and skips it: 40
 * results with limit 20 aren't reloaded. Without a limit, one result is enough to be skipped.
 */
export const GET_NOTIFICATIONS = graphql(`
  query getNotifications($limit: Int, $offset: Int, $read: Boolean) {
    notifications: getNotifications(limit: $limit, offset: $offset, read: $read) {
      count
      results {
        ...Notification
      }
    }
  }
`);

export const GET_NOTIFICATION_SENDERS = graphql(`
  query getNotificationSenders($id: Int!, $limit: Int, $offset: Int) {
    senders: getNotificationSenders(id: $id, limit: $limit, offset: $offset) {
      count
      results {
        ...BaseProfile
      }
    }
  }
`);

export const GET_INSTRUMENT_ACTIVITIES_FROM_NOTIFICATIONS = graphql(`
  query getNotification($id: Int!, $limit: Int!, $offset: Int!) {
    notification: getNotification(id: $id) {
      context {
        contextId
        ... on NotificationInstrumentContext {
          activities(limit: $limit, offset: $offset) {
            ...ActivityListResponse
          }
        }
      }
    }
  }
`);

/**
 * Both lists need the same ordering on each page, because the cache rule for reactions has
 * keyArgs: false and would join pages of another order to the same list.
 */
export const GET_REACTIONS_FROM_NOTIFICATIONS = graphql(`
  query getReactionsFromNotifications($id: Int!, $limit: Int!, $offset: Int!) {
    notification: getNotification(id: $id) {
      context {
        contextId
        ... on ActivityReactionsNotification {
          reactions(limit: $limit, offset: $offset, ordering: "-created") {
            ...ReactionListResponse
          }
        }
        ... on CommentReactionsNotification {
          reactions(limit: $limit, offset: $offset, ordering: "-created") {
            ...ReactionListResponse
          }
        }
      }
    }
  }
`);
