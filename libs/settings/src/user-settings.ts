import { useAuth } from '@korvane/auth';
import {
  createStaticSelector,
  keepBySession,
  lookUp,
  type QueryClient,
  takeTurn,
  useCacheSelector,
  useQueryClient,
} from '@korvane/query';
import { UPDATE_USER_SETTINGS } from './documents/account';
import { graphql } from './generated';
import type { UpdateCallbacks, UpdateOptions } from './use-user-update';

export const GET_USER_SETTINGS = graphql(`
  query {
    me {
      settings
    }
  }
`);

/**
 * Settings that the server stores for the application. Other versions may store keys that are
 * unknown here.
 */
type Settings = Record<string, unknown>;

type Answer = { me?: { settings?: unknown } | null } | null;

const select = (data: Answer) => data?.me?.settings as Settings | null | undefined;
const settingsSelector = createStaticSelector(GET_USER_SETTINGS, select);

export const useUserSettingsSelector = () => select(useCacheSelector(GET_USER_SETTINGS)) ?? null;

/** Loads the settings if necessary, because saving without them would delete all others. */
const readSettings = async (client: QueryClient) => {
  const cached = settingsSelector(client);
  if (cached !== undefined) return cached;
  const { data } = await askForSettings(client);
  return select(data ?? null);
};

const askForSettings = (client: QueryClient) => client.query(GET_USER_SETTINGS, lookUp());

/** Unanswered changes. The cache doesn't contain them yet. */
const getOpenChanges = keepBySession(() => new Set<Settings>());

/** Sends all settings, because the server replaces the whole object. */
const save = async (client: QueryClient, changes: Settings[], options?: UpdateOptions) => {
  const session = client.getSession();
  const settings = Object.assign({}, await readSettings(client), ...changes);
  if (client.getSession() !== session) throw new Error('The session has ended.');
  await client.mutate(UPDATE_USER_SETTINGS, { ...options, variables: { payload: { settings } } });
};

/**
 * Changes the settings. Components that don't show them use this hook alone, so that they aren't
 * rendered again.
 */
export const useUpdateUserSettings = ({
  onUpdateCompleted,
  onUpdateError,
}: UpdateCallbacks = {}) => {
  const client = useQueryClient();
  const auth = useAuth();

  return async (changes: Settings, options?: UpdateOptions) => {
    if (auth.isLoggedIn()) {
      const open = getOpenChanges(client);
      const all = [...open, changes];
      open.add(changes);
      const ask = () => askForSettings(client);
      const change = takeTurn(client, { records: ['User'], ask }, (isEarly) =>
        save(client, isEarly ? all : [changes], options),
      );
      await change
        .finally(() => open.delete(changes))
        .then(
          () => onUpdateCompleted?.(),
          (error) => onUpdateError?.(error),
        );
      return;
    }
    const settings = { ...settingsSelector(client), ...changes };
    client.getCache().writeQuery({
      query: GET_USER_SETTINGS,
      data: { me: { settings } },
    });
  };
};

interface PropOptions<Value> extends UpdateCallbacks {
  key: string;
  isValueSupported: (value: unknown) => value is Value;
  defaultValue: Value;
}

/** One setting. Unsupported values are replaced by the default. */
export const useUserSettingsProp = <Value>({
  key,
  isValueSupported,
  defaultValue,
  ...callbacks
}: PropOptions<Value>) => {
  const stored = useUserSettingsSelector()?.[key];
  const update = useUpdateUserSettings(callbacks);
  return {
    value: isValueSupported(stored) ? stored : defaultValue,
    async update(value: Value, options?: UpdateOptions) {
      if (isValueSupported(value)) await update({ [key]: value }, options);
    },
  };
};
