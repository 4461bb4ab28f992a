import type { Host } from '../host.ts';
import { SharedObject } from './expo-classes.ts';
import type { Modules } from './index.ts';

type Callback<Value> = (error: { message: string } | null, value?: Value) => void;

/** The bytes of an entry that Android can read. It can write more. */
const READABLE = 2 * 1024 * 1024;

export const storage = ({ encode, platform, storage: { secrets, settings } }: Host): Modules => ({
  reactNative: {
    RNCAsyncStorage: {
      async multiGet(keys: string[], callback: Callback<[string, string | null][]>) {
        await null;
        const entries = keys.map((key): [string, string | null] => [
          key,
          settings.get(key) ?? null,
        ]);
        const isReadable = entries.every(([, value]) => encode(value ?? '').length < READABLE);
        if (platform === 'ios' || isReadable) callback(null, entries);
        else callback({ message: 'Row too big to fit into CursorWindow' });
      },
      async multiSet(entries: [string, string][], callback: Callback<void>) {
        await null;
        for (const [key, value] of entries) settings.set(key, value);
        callback(null);
      },
      async multiRemove(keys: string[], callback: Callback<void>) {
        await null;
        for (const key of keys) settings.delete(key);
        callback(null);
      },
      async getAllKeys(callback: Callback<string[]>) {
        await null;
        callback(null, [...settings.keys()]);
      },
      async clear(callback: Callback<void>) {
        await null;
        settings.clear();
        callback(null);
      },
    },
  },
  expo: {
    ExpoSecureStore: {
      canUseBiometricAuthentication: () => false,
      getValueWithKeySync: (key: string) => secrets.get(key) ?? null,
      getValueWithKeyAsync: async (key: string) => secrets.get(key) ?? null,
      AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
      setValueWithKeySync: keepSecret(secrets),
      setValueWithKeyAsync: async (...entry: Secret) => keepSecret(secrets)(...entry),
      deleteValueWithKeyAsync: async (key: string) => void secrets.delete(key),
    },
    FileSystem: {
      FileSystemDirectory: Place,
      FileSystemFile: Place,
      bundleDirectory: 'file:///bundle/',
      cacheDirectory: 'file:///cache/',
      documentDirectory: 'file:///documents/',
    },
  },
});

/**
 * The option with which an entry can also be read while the phone is locked, but isn't part of its
 * backup.
 */
const AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY = 1;

type Secret = [value: string, key: string, options: { keychainAccessible?: number }];

/**
 * Stores only entries that can be read while the phone is locked, because a push message can start
 * the application then, and that no other phone can get.
 */
const keepSecret =
  (secrets: Map<string, string>) =>
  (...[value, key, { keychainAccessible }]: Secret) => {
    if (keychainAccessible === AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY) secrets.set(key, value);
  };

const places = new Set<string>();
/** The address of the original file for each copy. */
const originals = new Map<string, string>();

export const isGif = (address: string) => /\.gif$/.test(originals.get(address) ?? address);

/** A file or a folder. */
class Place extends SharedObject {
  uri: string;

  constructor(uri: string) {
    super();
    this.uri = uri;
  }
  get exists() {
    return places.has(this.uri);
  }
  copy({ uri }: Place) {
    originals.set(uri, this.uri);
    places.add(uri);
  }
  create() {
    places.add(this.uri);
  }
  async write() {
    this.create();
  }
  /** The contents of a folder. */
  listAsRecords() {
    const isInside = (uri: string) => uri !== this.uri && uri.startsWith(this.uri);
    return [...places].filter(isInside).map((uri) => ({ isDirectory: false, uri }));
  }
  base64 = async () => 'AAAA';
  delete() {
    places.delete(this.uri);
  }
  validatePath() {}
}
