import { createSupportChat, IS_ANDROID } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import { pickBy } from 'es-toolkit/object';
import { services } from '../store/services';
import { closeOnBack } from '../utils/close-on-back';
import {
  INTERCOM_ANDROID_KEY,
  INTERCOM_APP_ID,
  INTERCOM_IOS_KEY,
  INTERCOM_REGION,
  INTERCOM_SCRIPT_URL,
} from '../utils/config';

/** Undefined if there is no support chat. */
const chat = createSupportChat({
  appId: INTERCOM_APP_ID,
  region: INTERCOM_REGION,
  script: INTERCOM_SCRIPT_URL,
  phoneKey: IS_ANDROID ? INTERCOM_ANDROID_KEY : INTERCOM_IOS_KEY,
});

/** Tells the support chat who is signed in. It only takes simple attributes. */
export const intercomLogin = async (
  { id, email }: { id: string; email: string },
  attributes: Record<string, unknown>,
) => {
  const customAttributes = pickBy(attributes, isSimple) as Record<string, string>;
  try {
    await chat?.logIn({ userId: id, email, customAttributes });
    await sendPushTokenToChat();
  } catch (error) {
    Logger.error(error);
  }
};

/** The support's answers to a signed-in member then also arrive as push messages. */
export const sendPushTokenToChat = async () => {
  const { firebaseToken, token } = services.store.getState().auth;
  if (firebaseToken && token) await chat?.setPushToken?.(firebaseToken).catch(Logger.error);
};

const isSimple = (value: unknown) => ['boolean', 'number', 'string'].includes(typeof value);

/** Ends the support chat on this device. */
export const intercomLogout = async () => chat?.logOut();

/** Returns a function that opens the support chat, or undefined if there is no chat. */
export const useIntercomOpen = (): (() => void) | undefined => {
  const { i18n } = useTranslation();
  return chat && (() => intercomOpen(i18n.language));
};

const intercomOpen = (language: string) =>
  closeOnBack(async (signal) => chat?.open(language, signal)).catch((error) => {
    Toast.error();
    Logger.error(error);
  });
