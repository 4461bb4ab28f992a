import type { ConnectionOverviewFragment } from '@korvane/gql';
import type { DashboardOverview } from '@korvane/portfolio';
import { dayjs } from '@korvane/utils';

type Connection = Pick<ConnectionOverviewFragment, 'extra' | 'id'> | null | undefined;

export type RequiredAction = 'outdated' | 'unsupported';

/** Whether the user has to authorise the connection again. Some providers never require that. */
export const isOutdated = (connection: Connection) => {
  const extra = connection?.id ? connection.extra : null;
  return Boolean(extra && 'user_action_required' in extra && extra.user_action_required);
};

export const isUpdateAvailable = (connection: Connection) =>
  Boolean(connection?.id && connection.extra?.is_manual_update_available);

/** Whether the bank is still supported. All other providers always are. */
export const isSupported = (connection: Connection) => {
  const extra = connection?.extra;
  return !extra || !('is_supported' in extra) || Boolean(extra.is_supported);
};

export const getRequiredAction = ({
  connection,
}: Pick<DashboardOverview, 'connection'>): RequiredAction | null => {
  if (!isOutdated(connection)) return null;
  return isSupported(connection) ? 'outdated' : 'unsupported';
};

/** The time since the last update in words, such as "2 hours ago". */
export const getLastUpdateTime = (connection: Connection) => {
  const time = dayjs(connection?.extra?.last_update || null);
  return time.isValid() ? time.fromNow() : null;
};
