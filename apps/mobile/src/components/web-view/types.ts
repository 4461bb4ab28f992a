import type { Ref } from 'react';
import type { PageCookies } from './page-cookies';

export interface WebViewHandle {
  /** Sends a `message` event to the window of the page. */
  post(text: string): void;
  /** Focuses the page. The page itself chooses the element. */
  focus(): void;
}

export interface PageFrameProps {
  /** A web address, or the HTML of a page. */
  source: { uri: string } | { html: string };
  /** Title of the page for screen readers. */
  title: string;
  /** The page is a text field within a screen. It is as high as its text and never scrolls. */
  isField?: boolean;
  /** Cookies for a page of the application's own site. A change doesn't reload the page. */
  cookies?: PageCookies;
  /** Called before the page navigates; `false` prevents it. Browsers don't tell the frame. */
  onNavigate?: (address: string, isTopFrame?: boolean) => boolean;
  /** Gets the messages that the page sends with `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  /** Called when the system has closed the page because of low memory. */
  onGone?: () => void;
  ref?: Ref<WebViewHandle>;
}
