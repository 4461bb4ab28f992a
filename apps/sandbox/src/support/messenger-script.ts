/** The application's id at Intercom when the sandbox simulates it. */
const APP_ID = 'sandbox';
/** As with Intercom, this cookie decides whose messages are shown, until the session is ended. */
export const SESSION_COOKIE = `intercom-session-${APP_ID}`;
export const MESSENGER_PATH = '/support/messenger';

/** Does what Intercom's script does with the commands that the application sends. */
export const MESSENGER_SCRIPT = `(() => {
  const cover = document.createElement('div');
  cover.role = 'dialog';
  const frame = document.createElement('iframe');
  frame.title = cover.ariaLabel = 'Messenger';
  cover.append(frame);
  const style = document.createElement('style');
  style.textContent = \`
    .sandbox-messenger { position: fixed; inset: 0; z-index: 2147483000; }
    .sandbox-messenger iframe { width: 100%; height: 100%; border: 0; }
    @media (min-width: 600px) {
      .sandbox-messenger {
        inset: auto 20px 20px auto;
        width: 400px;
        height: min(640px, 100% - 40px);
        border-radius: 16px;
        box-shadow: 0 8px 40px rgb(0 0 0 / 0.3);
        overflow: hidden;
      }
    }\`;
  cover.className = 'sandbox-messenger';
  document.head.append(style);

  let language = 'en';
  let afterHiding = () => {};
  const commands = {
    boot({ user_id, language_override }) {
      if (!document.cookie.includes('${SESSION_COOKIE}=')) {
        document.cookie = '${SESSION_COOKIE}=' + user_id + '; path=/';
      }
      commands.update({ language_override });
    },
    update({ language_override = language }) {
      language = language_override;
    },
    show() {
      // The theme of the application can differ from that of the browser.
      frame.name = document.documentElement.style.colorScheme;
      frame.src = '${MESSENGER_PATH}?' + new URLSearchParams({ language });
      document.body.append(cover);
    },
    hide() {
      if (!cover.isConnected) return;
      cover.remove();
      afterHiding();
    },
    onHide(listener) {
      afterHiding = listener;
    },
    shutdown() {
      commands.hide();
      document.cookie = '${SESSION_COOKIE}=; path=/; max-age=0';
    },
  };
  const waiting = window.Intercom?.q ?? [];
  window.Intercom = (command, ...values) => commands[command]?.(...values);
  if (window.intercomSettings) commands.boot(window.intercomSettings);
  for (const command of waiting) window.Intercom(...command);
})();
`;
