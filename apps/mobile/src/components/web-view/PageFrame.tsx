import { useTheme } from '@korvane/ui-kit';
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { readNavigation, withFrameMessages } from './frame-messages';
import { listCookies } from './page-cookies';
import type { PageFrameProps } from './types';

/** Permissions that sign-in pages need. They can't replace the application's own page. */
const RIGHTS = 'allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-scripts';

/** In browsers, a page that was passed as text has this origin. */
const NO_ORIGIN = 'null';

/** A page in an iframe. `frame-messages` describes how its navigations are followed. */
export const PageFrame = (props: PageFrameProps) => {
  const { source, title, cookies, onNavigate, onMessage, onLoadEnd, onError, ref } = props;
  const { isDark } = useTheme();
  const frame = useRef<HTMLIFrameElement>(null);
  const isOwnText = 'html' in source;
  const origin = isOwnText ? NO_ORIGIN : new URL(source.uri).origin;

  useImperativeHandle(ref, () => ({
    post(text) {
      // A page without an origin can't be addressed. Other messages reach only the expected site.
      frame.current?.contentWindow?.postMessage(text, isOwnText ? '*' : origin);
    },
    focus() {
      frame.current?.focus();
      // The frame may already be the active element while this window still gets the keys.
      frame.current?.contentWindow?.focus();
    },
  }));

  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    const page = frame.current?.contentWindow;
    if (!page || event.source !== page) return;
    if (typeof event.data === 'string') {
      // The frame may have moved to another site.
      if (event.origin === origin) onMessage?.(event.data);
      return;
    }
    const address = readNavigation(event.data);
    // Replaces the history entry, because the back button belongs to the application's screens.
    if (address !== undefined && onNavigate?.(address)) page.location.replace(address);
  });
  // A layout effect, because a page passed as text can send its first message immediately.
  useLayoutEffect(() => {
    const listen = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const isOurs = origin === location.origin;
  const written = isOurs ? listCookies(cookies).join('\n') : '';
  useLayoutEffect(() => {
    for (const cookie of written.split('\n').filter(Boolean)) {
      // biome-ignore lint/suspicious/noDocumentCookie: `cookieStore` needs HTTPS.
      document.cookie = cookie;
    }
  }, [written]);

  const finish = () => {
    // If a page can't be reached, the browser shows an error page of its own, which can't be read.
    if (isOurs && !frame.current?.contentDocument) onError?.();
    else onLoadEnd?.();
  };

  return (
    <iframe
      allow="autoplay; clipboard-write; encrypted-media; fullscreen; picture-in-picture"
      onLoad={finish}
      ref={frame}
      sandbox={isOwnText ? RIGHTS : `${RIGHTS} allow-same-origin`}
      src={isOwnText ? undefined : source.uri}
      srcDoc={isOwnText ? withFrameMessages(source.html) : undefined}
      // Only a page with the same colour scheme can have a transparent background.
      style={{ ...STYLE, colorScheme: isDark ? 'dark' : 'light' }}
      title={title}
    />
  );
};

const STYLE = { flexGrow: 1, width: '100%', height: '100%', border: 0 };
