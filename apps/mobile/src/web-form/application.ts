import { serializeMessage } from '@korvane/connections/web-form';
import { Analytics } from '@korvane/utils';
import { leadTo } from '../components/web-view/frame-messages';

declare global {
  interface Window {
    /** Phones put it into the pages that they show. */
    ReactNativeWebView?: { postMessage(text: string): void };
  }
}

/** Says something to the application that shows this page. */
const tell = (text: string) => {
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else if (window.parent !== window) window.parent.postMessage(text, location.origin);
};

/** Events are counted by the application, as if they had happened there. */
export const relayAnalytics = () =>
  Analytics.use({
    log: (event, attributes = {}) =>
      tell(serializeMessage({ type: 'analytics', payload: { event, attributes } })),
    identify: () => undefined,
    logPageView() {},
    updateUser() {},
    trackClickedEmail() {},
  });

/** The application knows the address and takes over. */
export const leaveFor = leadTo;
