import { keyValueStorage } from '../key-value-storage';

interface RemoteConfigSettings {
  /** The origin of Firebase's HTTP interface, or of a compatible one. */
  url: string;
  apiKey: string;
  /** Such as "1:123456789:web:abcdef". The second part is the number of the project. */
  appId: string;
  /**
   * Identifies the installation, so that the service can send different values to different users.
   */
  instanceId: string;
}

const STORAGE_KEY = 'remote-config';

let values: Record<string, string> = {};

const readStored = async () =>
  JSON.parse((await keyValueStorage.getItem(STORAGE_KEY)) || 'null') ?? {};

/** Values that can change without a new release. */
export const remoteConfig = {
  /** Uses the values that the last start has fetched, and fetches those for the next start. */
  async fetch({ url, apiKey, appId, instanceId }: RemoteConfigSettings) {
    if (!apiKey || !appId) return;
    values = await readStored().catch(() => ({}));
    const project = appId.split(':')[1];
    const response = await fetch(
      `${url}/v1/projects/${project}/namespaces/firebase:fetch?key=${encodeURIComponent(apiKey)}`,
      {
        method: 'POST',
        headers: { 'content-type': 'application/json' },
        body: JSON.stringify({ appId, appInstanceId: instanceId }),
      },
    );
    if (!response.ok) throw new Error(`The remote configuration has the status ${response.status}`);
    const { entries = {} } = await response.json();
    await keyValueStorage.setItem(STORAGE_KEY, JSON.stringify(entries));
  },
  /** 0 for a value that isn't set. */
  getNumber: (key: string) => Number(values[key]) || 0,
};
