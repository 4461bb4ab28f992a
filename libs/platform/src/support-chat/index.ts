import type { Regions } from '@intercom/messenger-js-sdk/dist/types';
import type { ChatMember, CreateSupportChat } from './support-chat';

/** The id of the script element that the package adds. */
const SCRIPT_ID = '_intercom_npm_loader';

/** Nothing is loaded before the chat is opened. */
export const createSupportChat: CreateSupportChat = ({ appId, region, script }) => {
  if (!appId) return;
  let member: ReturnType<typeof describe> | undefined;
  let isEnded = false;
  let loading: Promise<void> | undefined;

  return {
    async logIn(next) {
      member = describe(next);
      window.Intercom?.('update', member);
    },
    async logOut() {
      member = undefined;
      isEnded = true;
      window.Intercom?.('hide');
      window.Intercom?.('shutdown');
      forgetSession();
    },
    async open(language, signal) {
      const { boot, hide, Intercom, onHide, show } = await import('@intercom/messenger-js-sdk');
      if (!member) throw new Error('The support chat needs a signed-in member.');
      const isLoaded = window.Intercom !== undefined;
      Intercom({
        ...member,
        app_id: appId,
        hide_default_launcher: true,
        language_override: language,
        region: (region || undefined) as Regions | undefined,
        widgetUrl: script,
      });
      if (!isLoaded) loading = waitForScript();
      else if (isEnded && window.intercomSettings) boot(window.intercomSettings);
      isEnded = false;
      await loading;
      // The member may have left or signed out in the meantime.
      if (signal.aborted || isEnded) return;
      show();
      await new Promise<void>((resolve) => {
        onHide(resolve);
        signal.addEventListener('abort', () => hide());
      });
    },
  };
};

const describe = ({ userId, email, customAttributes }: ChatMember) => ({
  ...customAttributes,
  user_id: userId,
  email,
});

const waitForScript = () =>
  new Promise<void>((resolve, reject) => {
    const script = document.getElementById(SCRIPT_ID);
    if (!script) return reject(new Error('The support chat has added no script.'));
    script.onload = () => resolve();
    script.onerror = () => {
      // So that the next attempt loads it again.
      script.remove();
      window.Intercom = undefined;
      reject(new Error('The support chat could not be loaded.'));
    };
  });

/**
 * Deletes what the messenger has stored, or it would show the messages of the former member. It does
 * that itself only if it has been loaded since the last reload. The domain of its cookies can be a
 * higher one.
 */
const forgetSession = () => {
  const labels = location.hostname.split('.');
  const domains = labels.map((_, index) => `; domain=${labels.slice(index).join('.')}`);
  for (const [name] of document.cookie.matchAll(/\bintercom-[^=;]+/g)) {
    for (const domain of ['', ...domains]) {
      // biome-ignore lint/suspicious/noDocumentCookie: `cookieStore` needs HTTPS.
      document.cookie = `${name}=; path=/; max-age=0${domain}`;
    }
  }
  for (const key of Object.keys(localStorage)) {
    if (key.startsWith('intercom')) localStorage.removeItem(key);
  }
};
