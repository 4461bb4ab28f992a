import { serializeMessage } from '@korvane/connections/web-form';
import { Analytics } from '@korvane/utils';
import { leadTo } from '../components/web-view/frame-messages';

declare global {
  interface Window {
    /** The web view on phones adds it to the page. */
    ReactNativeWebView?: { postMessage(text: string): void };
  }
}

/** Sends a message to the application that shows this page. */
const send = (text: string) => {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (window.parent !== window) window.parent.postMessage(text, location.origin);
};

/** Sends usage events to the application, which reports them as its own. */
export const relayAnalytics = () =>
  Analytics.use({
    log: (event, attributes = {}) =>
      send(serializeMessage({ type: 'analytics', payload: { event, attributes } })),
    identify: () => undefined,
    logPageView() {},
    updateUser() {},
    trackClickedEmail() {},
  });

/** Opens an address that the application recognises. It then closes this page. */
export const leaveFor = leadTo;
