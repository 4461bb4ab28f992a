import { useTheme } from '@korvane/ui-kit';
import { useEffectEvent, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { readNavigation, withFrameMessages } from './frame-messages';
import { listCookies } from './page-cookies';
import type { PageFrameProps } from './types';

/** Pages may do what they need for a sign-in, except lead the whole window away. */
const RIGHTS = 'allow-forms allow-modals allow-popups allow-popups-to-escape-sandbox allow-scripts';

/** How browsers call that of a page handed over as text, which they keep apart from all others. */
const NO_ORIGIN = 'null';

/** A page in a frame of the browser; `frame-messages` tells how its navigations are followed. */
export const PageFrame = (props: PageFrameProps) => {
  const { source, title, cookies, onNavigate, onMessage, onLoadEnd, onError, ref } = props;
  const { isDark } = useTheme();
  const frame = useRef<HTMLIFrameElement>(null);
  const isOwnText = 'html' in source;
  const origin = isOwnText ? NO_ORIGIN : new URL(source.uri).origin;

  useImperativeHandle(ref, () => ({
    post(text) {
      // A page without an origin can't be named; any other hears it only while it is still there.
      frame.current?.contentWindow?.postMessage(text, isOwnText ? '*' : origin);
    },
    focus() {
      frame.current?.focus();
      // The frame can count as focused here while keys still come to this page.
      frame.current?.contentWindow?.focus();
    },
  }));

  const hear = useEffectEvent((event: MessageEvent<unknown>) => {
    const page = frame.current?.contentWindow;
    if (!page || event.source !== page) return;
    if (typeof event.data === 'string') {
      // The frame may show somebody else's page by now.
      if (event.origin === origin) onMessage?.(event.data);
      return;
    }
    const address = readNavigation(event.data);
    // Replaced, since the browser's back button belongs to the application's own steps.
    if (address !== undefined && onNavigate?.(address)) page.location.replace(address);
  });
  // Some browsers run a page that is handed over as text at once, and it speaks only once.
  useLayoutEffect(() => {
    const listen = (event: MessageEvent<unknown>) => hear(event);
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  }, []);

  const isOurs = origin === location.origin;
  const written = isOurs ? listCookies(cookies).join('\n') : '';
  useLayoutEffect(() => {
    for (const cookie of written.split('\n').filter(Boolean)) {
      // biome-ignore lint/suspicious/noDocumentCookie: the other way is for encrypted pages alone.
      document.cookie = cookie;
    }
  }, [written]);

  const finish = () => {
    // Browsers show a page of theirs for one that can't be reached, and tell it only by hiding it.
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
      // A page that knows both schemes follows ours, and is seen through where it draws nothing.
      style={{ ...STYLE, colorScheme: isDark ? 'dark' : 'light' }}
      title={title}
    />
  );
};

const STYLE = { flexGrow: 1, width: '100%', height: '100%', border: 0 };
