import { useAuth } from '@korvane/auth';
import {
  createStaticSelector,
  lookUp,
  type QueryClient,
  useCacheSelector,
  useQueryClient,
} from '@korvane/query';
import { takeTurn } from './change-in-turn';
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

/** What the application keeps with the person; other versions keep more than is known here. */
type Settings = Record<string, unknown>;

type Answer = { me?: { settings?: unknown } | null } | null;

const select = (data: Answer) => data?.me?.settings as Settings | null | undefined;
const settingsSelector = createStaticSelector(GET_USER_SETTINGS, select);

export const useUserSettingsSelector = () => select(useCacheSelector(GET_USER_SETTINGS)) ?? null;

/** Without an answer about them, nobody knows what a change would wipe out. */
const readSettings = async (client: QueryClient) => {
  const cached = settingsSelector(client);
  if (cached !== undefined) return cached;
  const { data } = await askForSettings(client);
  return select(data ?? null);
};

const askForSettings = (client: QueryClient) => client.query(GET_USER_SETTINGS, lookUp());

/** Each session's changes that have no answer yet: until then, they aren't in the cache. */
const openChanges = new WeakMap<object, Set<Settings>>();

/** The server takes the settings as a whole. */
const save = async (client: QueryClient, changes: Settings[], options?: UpdateOptions) => {
  const session = client.getSession();
  const settings = Object.assign({}, await readSettings(client), ...changes);
  if (client.getSession() !== session) throw new Error('The session has ended.');
  await client.mutate(UPDATE_USER_SETTINGS, { ...options, variables: { payload: { settings } } });
};

/** Changes the settings; whoever only does that need not follow them. */
export const useUpdateUserSettings = ({
  onUpdateCompleted,
  onUpdateError,
}: UpdateCallbacks = {}) => {
  const client = useQueryClient();
  const auth = useAuth();

  return async (changes: Settings, options?: UpdateOptions) => {
    if (auth.isLoggedIn()) {
      const session = client.getSession();
      const open = openChanges.get(session) ?? new Set();
      openChanges.set(session, open);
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

/** One of the settings; what isn't a value of it reads as its default. */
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
