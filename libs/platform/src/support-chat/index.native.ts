import type { CreateSupportChat } from './support-chat';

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
    let loading: ReturnType<typeof load> | undefined;
    let last = Promise.resolve();
    /** Runs one step after the other, so that a member is logged out before the next one comes. */
    const inTurn = (step: (intercom: Awaited<ReturnType<typeof load>>) => Promise<unknown>) => {
      const turn = last.then(async () => {
        loading ??= load();
        await step(await loading);
      });
      last = turn.catch(() => {});
      return turn;
    };

    return {
      logIn: (member) =>
        inTurn(async (intercom) => {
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
        }),
      logOut: () => inTurn((intercom) => intercom.logout()),
      open: (languageOverride) =>
        inTurn(async (intercom) => {
          await intercom.updateUser({ languageOverride });
          await intercom.present();
        }),
      setPushToken: (token) => inTurn((intercom) => intercom.sendTokenToIntercom(token)),
    };
  }
};
