import type { NotificationSettingsUpdateInput } from '@korvane/gql';
import {
  changeInTurn,
  FOR_SCREENS,
  type QueryClient,
  type QueryOptions,
  useQuery,
  useQueryClient,
} from '@korvane/query';
import { GET_NOTIFICATION_SETTINGS, UPDATE_NOTIFICATION_SETTINGS } from './documents/notifications';

/** Kinds of notifications, by the field that switches them on. */
export const NotificationSetting = {
  FOLLOWING: 'accepted_following',
  COMMENTS: 'comments',
  REACTIONS: 'reactions',
  MENTIONS: 'mentions',
  IN_APP_INSTRUMENTS: 'in_app_instruments',
  DIVIDENDS_EX_DATE: 'dividends_ex_date',
  DIVIDENDS_PAY_DATE: 'dividends_pay_date',
} as const;
export type NotificationSetting = (typeof NotificationSetting)[keyof typeof NotificationSetting];

type Settings = Partial<Record<NotificationSetting, boolean>>;

const DEFAULT_NOTIFICATION_SETTINGS: Settings = Object.fromEntries(
  Object.values(NotificationSetting).map((setting) => [setting, false]),
);

type Variables = { includePush?: boolean };

export const prefetchNotificationSettings = ({
  client,
  ...variables
}: Variables & { client: QueryClient }) =>
  client.query(GET_NOTIFICATION_SETTINGS, {
    context: FOR_SCREENS,
    fetchPolicy: 'cache-first',
    variables: { includePush: false, ...variables },
  });

type Options = { variables?: Variables; fetchPolicy?: QueryOptions['fetchPolicy'] };

/** Without `includePush`, loads only the settings for messages within the application. */
export const useGetNotificationSettings = ({
  variables,
  fetchPolicy = 'cache-and-network',
}: Options = {}) => {
  const { data, error, loading, queryStatus, refetch } = useQuery(GET_NOTIFICATION_SETTINGS, {
    fetchPolicy,
    variables: { includePush: false, ...variables },
  });
  const settings: Settings = data?.settings ?? DEFAULT_NOTIFICATION_SETTINGS;
  return {
    settings,
    /** Whether `settings` are only the defaults, because the member's own couldn't be loaded. */
    hasFailed: Boolean(error) && !data?.settings,
    loading,
    initialLoading: queryStatus.initialLoading,
    refetch,
  };
};

type Callbacks = { onCompleted?: () => void; onError?: () => void };

export const useUpdateNotificationSettings = ({ onCompleted, onError }: Callbacks = {}) => {
  const client = useQueryClient();

  /** Changes only the given settings. */
  const update = async (payload: NotificationSettingsUpdateInput, includePush = false) => {
    const expected = { ...DEFAULT_NOTIFICATION_SETTINGS, ...payload };
    const change = changeInTurn(client, {
      records: ['NotificationSettings'],
      mutation: UPDATE_NOTIFICATION_SETTINGS,
      variables: { payload, includePush },
      expected: {
        updateNotificationSettings: { ...expected, __typename: 'NotificationSettings' },
      },
      query: GET_NOTIFICATION_SETTINGS,
      queryVariables: { includePush: true },
    });
    await change.then(
      () => onCompleted?.(),
      () => onError?.(),
    );
  };
  return { update };
};
