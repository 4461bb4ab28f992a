/*
 * In a browser nobody learns where a page in a frame goes. So pages that want to be followed ask
 * the application to lead them, which then may refuse:
 *
 *     parent.postMessage({ type: 'navigate', url }, '*')
 */

const TYPE = 'navigate';

/** The address to which a page asks to be led, if that is what it says. */
export const readNavigation = (message: unknown): string | undefined => {
  if (typeof message !== 'object' || message === null) return;
  if (!('type' in message) || message.type !== TYPE) return;
  return 'url' in message && typeof message.url === 'string' ? message.url : undefined;
};

/** For a page of ours: leaves it for another address, in a frame as in a phone's web view. */
export const leadTo = (address: string) => {
  if (window.parent === window) location.assign(address);
  else window.parent.postMessage({ type: TYPE, url: address }, location.origin);
};

/** Gives a page that is handed over as text what pages have in a phone's web view. */
export const withFrameMessages = (html: string) =>
  // Before the type of the document it would make the page one of the nineties.
  html.replace(/^(<!doctype html>)?/i, (type) => `${type}${FRAME_SCRIPT}`);

const FRAME_SCRIPT = `<script>
window.ReactNativeWebView = { postMessage: (text) => parent.postMessage(String(text), '*') };
addEventListener('click', (event) => {
  const link = event.target.closest?.('a[href]');
  if (!link || event.defaultPrevented) return;
  event.preventDefault();
  parent.postMessage({ type: '${TYPE}', url: link.href }, '*');
});
</script>`;
