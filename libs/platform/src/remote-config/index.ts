import { keyValueStorage } from '../key-value-storage';

interface RemoteConfigSettings {
  /** Origin of Firebase's interface for applications, or of one that speaks like it. */
  url: string;
  apiKey: string;
  /** Such as "1:123456789:web:abcdef"; the second piece is the number of the project. */
  appId: string;
  /** Names the installation, by which the service can give different values to different people. */
  instanceId: string;
}

const STORAGE_KEY = 'remote-config';

let values: Record<string, string> = {};

const readStored = async () =>
  JSON.parse((await keyValueStorage.getItem(STORAGE_KEY)) || 'null') ?? {};

/** Values that can change without a new release. */
export const remoteConfig = {
  /** What is fetched counts from the next start on; in this one, what the last one has fetched. */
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
    if (!response.ok) throw new Error(`The remote configuration answers ${response.status}.`);
    const { entries = {} } = await response.json();
    await keyValueStorage.setItem(STORAGE_KEY, JSON.stringify(entries));
  },
  /** 0 for a value that isn't set. */
  getNumber: (key: string) => Number(values[key]) || 0,
};
