import type { ChatMember, CreateSupportChat } from './support-chat';

/** Intercom's code for a member who is logged in already. */
const IS_KNOWN = '3002';

export const createSupportChat: CreateSupportChat = ({ appId, phoneKey }) => {
  if (process.env.EXPO_PUBLIC_INTERCOM_APP_ID) {
    if (!phoneKey) return;
    const load = async () => {
      const { default: intercom } = await import('@intercom/intercom-react-native');
      await intercom.initialize(phoneKey, appId);
      return intercom;
    };
    type Intercom = Awaited<ReturnType<typeof load>>;
    let loading: Promise<Intercom> | undefined;
    let current: ChatMember | undefined;
    let last = Promise.resolve();
    /** Runs one step after the other, so that a member is logged out before the next one comes. */
    const inTurn = (step: (intercom: Intercom) => Promise<unknown>) => {
      const turn = last.then(async () => {
        loading ??= load();
        await step(await loading);
      });
      last = turn.catch(() => {});
      return turn;
    };

    const logIn = async (intercom: Intercom, member: ChatMember) => {
      const { email, userId } = member;
      const known = (await intercom.isUserLoggedIn())
        ? await intercom.fetchLoggedInUserAttributes()
        : undefined;
      if (known && known.userId !== userId) await intercom.logout();
      if (known?.userId !== userId) {
        await intercom.loginUserWithUserAttributes({ email, userId }).catch((error) => {
          if (error.code !== IS_KNOWN) throw error;
        });
      }
      await intercom.updateUser(member);
    };

    return {
      logIn(member) {
        current = member;
        return inTurn((intercom) => logIn(intercom, member));
      },
      logOut() {
        current = undefined;
        return inTurn((intercom) => intercom.logout());
      },
      open: (languageOverride) =>
        inTurn(async (intercom) => {
          // The first attempt may have failed, for instance without a network.
          if (current) await logIn(intercom, current);
          await intercom.updateUser({ languageOverride });
          await intercom.present();
        }),
      setPushToken: (token) => inTurn((intercom) => intercom.sendTokenToIntercom(token)),
    };
  }
};
