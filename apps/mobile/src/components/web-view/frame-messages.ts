/*
 * A browser doesn't tell where a page in an iframe navigates. Pages that support it ask the
 * application to navigate instead, so that it can refuse:
 *
 *     parent.postMessage({ type: 'navigate', url }, '*')
 */

const TYPE = 'navigate';

/** The address that a page asks to navigate to, if the message is such a request. */
export const readNavigation = (message: unknown): string | undefined => {
  if (typeof message !== 'object' || message === null) return;
  if (!('type' in message) || message.type !== TYPE) return;
  return 'url' in message && typeof message.url === 'string' ? message.url : undefined;
};

/** For our own pages: opens another address, inside an iframe or a phone's web view. */
export const leadTo = (address: string) => {
  if (window.parent === window) location.assign(address);
  else window.parent.postMessage({ type: TYPE, url: address }, location.origin);
};

/** Adds the API that pages have in a phone's web view to a page passed as HTML. */
export const withFrameMessages = (html: string) =>
  // After the doctype, because a page with anything before it is rendered in quirks mode.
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
