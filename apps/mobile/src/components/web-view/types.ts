import type { Ref } from 'react';
import type { PageCookies } from './page-cookies';

export interface WebViewHandle {
  /** The page hears it as a `message` event of its window. */
  post(text: string): void;
  /** Gives the page the keyboard; what of it takes the letters is for the page to say. */
  focus(): void;
}

export interface PageFrameProps {
  /** A page in the web, or one of our own as text. */
  source: { uri: string } | { html: string };
  /** What the page is, for those who don't see it. */
  title: string;
  /** A field of the screen around it, and as high as what is written: it never scrolls by itself. */
  isField?: boolean;
  /** For a page of the application's own site. A page that is open already isn't loaded again. */
  cookies?: PageCookies;
  /** Called before the page leads elsewhere; `false` keeps it where it is. */
  onNavigate?: (address: string) => boolean;
  /** What the page says through `ReactNativeWebView.postMessage`. */
  onMessage?: (text: string) => void;
  onLoadEnd?: () => void;
  onError?: () => void;
  /** A device that is short of memory ends pages, and shows nothing in their place. */
  onGone?: () => void;
  ref?: Ref<WebViewHandle>;
}
