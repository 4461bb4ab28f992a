import { useIsLoggedIn } from '@korvane/auth';
import {
  createStaticSelector,
  type QueryClient,
  useCacheSelector,
  useQueryClient,
} from '@korvane/query';
import { UPDATE_USER_SETTINGS } from './documents/account';
import { graphql } from './generated';
import type { UpdateCallbacks, UpdateOptions } from './use-user-update';

const GET_USER_SETTINGS = graphql(`
  query {
    me {
      settings
    }
  }
`);

/** What the application keeps with the person; other versions keep more than is known here. */
type Settings = Record<string, unknown>;

type Answer = { me?: { settings?: unknown } | null } | null;

const select = (data: Answer) => data?.me?.settings as Settings | null | undefined;
const settingsSelector = createStaticSelector(GET_USER_SETTINGS, select);

export const useUserSettingsSelector = () => select(useCacheSelector(GET_USER_SETTINGS)) ?? null;

/** The last change of each client's person, done or not. */
const lastChanges = new WeakMap<QueryClient, Promise<void>>();

/**
 * The server takes the settings as a whole. So each change waits for the one before and is built on
 * what that left; otherwise the later of two would undo the other.
 */
const changeInTurn = (client: QueryClient, change: () => Promise<void>) => {
  // Also after one whose caller failed over its outcome.
  const turn = (lastChanges.get(client) ?? Promise.resolve()).then(change, change);
  lastChanges.set(client, turn);
  return turn;
};

/** Without an answer about them, nobody knows what a change would wipe out. */
const readSettings = async (client: QueryClient) => {
  const cached = settingsSelector(client);
  if (cached !== undefined) return cached;
  const { data } = await client.query(GET_USER_SETTINGS, { fetchPolicy: 'network-only' });
  return select(data ?? null);
};

export const useUserSettings = ({ onUpdateCompleted, onUpdateError }: UpdateCallbacks = {}) => {
  const client = useQueryClient();
  const isLoggedIn = useIsLoggedIn();

  const save = async (changes: Settings, options?: UpdateOptions) => {
    try {
      const settings = { ...(await readSettings(client)), ...changes };
      await client.mutate(UPDATE_USER_SETTINGS, {
        ...(options as object),
        variables: { payload: { settings } },
      });
      onUpdateCompleted?.();
    } catch (error) {
      onUpdateError?.(error);
    }
  };

  return {
    settings: useUserSettingsSelector(),
    async update(changes: Settings, options?: UpdateOptions) {
      if (isLoggedIn) return changeInTurn(client, () => save(changes, options));
      const settings = { ...settingsSelector(client), ...changes };
      client.getCache().writeQuery({
        query: GET_USER_SETTINGS,
        data: { me: { settings } },
      });
    },
  };
};

interface PropOptions<Value> extends UpdateCallbacks {
  key: string;
  isValueSupported: (value: unknown) => value is Value;
  defaultValue: Value;
}

/** One of the settings; what isn't a value of it reads as its default. */
export const useUserSettingsProp = <Value>({
  key,
  isValueSupported,
  defaultValue,
  ...callbacks
}: PropOptions<Value>) => {
  const { settings, update } = useUserSettings(callbacks);
  const stored = settings?.[key];
  return {
    value: isValueSupported(stored) ? stored : defaultValue,
    async update(value: Value, options?: UpdateOptions) {
      if (isValueSupported(value)) await update({ [key]: value }, options);
    },
  };
};
