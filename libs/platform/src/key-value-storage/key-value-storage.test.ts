import { TextEncoder } from 'node:util';
import { keyValueStorage } from './index.native';

Object.assign(globalThis, { TextEncoder });

const mockEntries = new Map<string, string>();
jest.mock('../device', () => ({ IS_ANDROID: true }));
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockEntries.get(key),
  setItem: async (key: string, value: string) => void mockEntries.set(key, value),
}));

test('an entry that Android couldn’t read again doesn’t replace the former one', async () => {
  await keyValueStorage.setItem('state', 'a'.repeat(1_900_000));
  await keyValueStorage.setItem('state', 'good');
  // Each of these letters takes three bytes.
  await expect(keyValueStorage.setItem('state', '€'.repeat(700_000))).rejects.toThrow('too long');
  expect(await keyValueStorage.getItem('state')).toBe('good');
});
