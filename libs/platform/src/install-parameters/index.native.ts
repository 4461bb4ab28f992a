import { getInstallReferrerAsync } from 'expo-application';
import { IS_ANDROID } from '../device';
import { keyValueStorage } from '../key-value-storage';

const KEY = 'install-parameters-taken';

/**
 * Returns the parameters of the link to Google Play with which the user has installed the
 * application. Returns them only once, although Google Play keeps them for months. Apple's store
 * has no such parameters.
 */
export const takeInstallParameters = async (): Promise<Record<string, string> | undefined> => {
  if (!IS_ANDROID || (await keyValueStorage.getItem(KEY))) return undefined;
  const parameters = await getInstallReferrerAsync().catch(() => undefined);
  // Without Google Play, or while it is busy. The next start tries again.
  if (parameters === undefined) return undefined;
  await keyValueStorage.setItem(KEY, '1');
  return Object.fromEntries(new URLSearchParams(parameters));
};
