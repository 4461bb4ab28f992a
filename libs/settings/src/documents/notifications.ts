/*
 * Splits the notification settings into an in-app and a push fragment, which the query and the
 * mutation share so that both return the same fields.
 */
import { graphql } from '@korvane/gql';

export const IN_APP_NOTIFICATION_SETTINGS = graphql(`
  fragment InAppNotificationSettings on NotificationSettings {
    in_app_instruments
  }
`);

export const PUSH_NOTIFICATION_SETTINGS = graphql(`
  fragment PushAppNotificationSettings on NotificationSettings {
    accepted_following
    comments
    mentions
    reactions
    dividends_ex_date
    dividends_pay_date
  }
`);

/**
 * `$includePush` is false by default, so the push fields are absent from the answer unless the
 * caller asks for them.
 */
export const GET_NOTIFICATION_SETTINGS = graphql(`
  query getNotificationSettings($includePush: Boolean = false) {
    settings: getNotificationSettings {
      __typename
      ...PushAppNotificationSettings @include(if: $includePush)
      ...InAppNotificationSettings
    }
  }
`);

/**
 * The flag affects just the returned fields, not what the payload changes.
 */
export const UPDATE_NOTIFICATION_SETTINGS = graphql(`
  mutation updateNotificationSettings(
    $payload: NotificationSettingsUpdateInput!
    $includePush: Boolean = false
  ) {
    updateNotificationSettings(payload: $payload) {
      __typename
      ...PushAppNotificationSettings @include(if: $includePush)
      ...InAppNotificationSettings
    }
  }
`);
