import type { Host, Surroundings } from '../host.ts';
import type { NativeModule } from './expo-classes.ts';
import type { Modules } from './index.ts';

/** The native modules of the services in `apps/mobile/native-services.cjs`. They record all calls. */
export const services = ({ connectBank, fail, surroundings }: Host): Modules => {
  const record = (module: string) =>
    new Proxy({} as Record<string, (...values: unknown[]) => Promise<void>>, {
      get(members, name) {
        if (typeof name === 'symbol') return undefined;
        members[name] ??= async (...values) =>
          void surroundings.serviceCalls.push([`${module}.${name}`, ...values]);
        return members[name];
      },
    });

  return {
    reactNative: {
      ...Object.fromEntries(
        ['DdLogs', 'DdRum', 'DdSdk', 'DdTrace'].map((name) => [name, record(name)]),
      ),
      IntercomEventEmitter: {},
      IntercomModule: simulateIntercom(surroundings),
    },
    expo: {
      ExpoUpdates: simulateUpdates(surroundings, fail),
      ReactNativePlaidLinkSdk: simulatePlaid(connectBank),
    },
  };
};

interface ChatMember {
  userId?: string;
  languageOverride?: string;
}

const simulateIntercom = (surroundings: Surroundings) => {
  let member: ChatMember | undefined;
  let isReachable = false;
  return {
    initialize: async () => true,
    isUserLoggedIn: async () => member !== undefined,
    fetchLoggedInUserAttributes: async () => ({ userId: member?.userId }),
    async loginUserWithUserAttributes({ userId }: ChatMember) {
      const wasReachable = isReachable;
      isReachable = true;
      if (!wasReachable) throw new Error('The first attempt has no network.');
      if (member) throw Object.assign(new Error('Already logged in'), { code: '3002' });
      member = { userId };
    },
    async updateUser(attributes: ChatMember) {
      if (!member) throw new Error('No member is logged in.');
      Object.assign(member, attributes);
    },
    async logout() {
      member = undefined;
      surroundings.chat = undefined;
    },
    async presentIntercom() {
      surroundings.chat = { ...member };
    },
    sendTokenToIntercom: async () => true,
  };
};

/** There is always newer code. */
const simulateUpdates = ({ serviceCalls }: Surroundings, fail: Host['fail']) => ({
  isEnabled: true,
  isUsingEmbeddedAssets: true,
  initialContext: {},
  checkForUpdateAsync: async () => ({ isAvailable: true, manifestString: '{}' }),
  async fetchUpdateAsync() {
    serviceCalls.push(['ExpoUpdates.fetchUpdateAsync']);
    return { isNew: true, manifestString: '{}' };
  },
  reload: async () => fail(new Error('Newer code must not interrupt the user.')),
});

/** The user signs in at once and allows the access. */
const simulatePlaid = (connectBank: Host['connectBank']) => {
  let linkToken = '';
  return {
    sdkVersion: '13.2.0',
    async createPlaidLinkSession(token: string) {
      linkToken = token;
    },
    async openLinkSession(this: NativeModule) {
      this.emit('PlaidLink.onSuccess', { publicToken: await connectBank(linkToken) });
    },
  };
};
