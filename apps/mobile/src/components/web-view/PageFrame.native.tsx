import { IS_ANDROID, IS_IOS } from '@korvane/platform';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';
import WebView from 'react-native-webview';
import { mayLoad } from './may-load';
import { listCookies, type PageCookies } from './page-cookies';
import type { PageFrameProps } from './types';

/** A page in the web view of a phone. */
export const PageFrame = (props: PageFrameProps) => {
  const {
    source,
    title,
    isField = false,
    cookies,
    onNavigate,
    onMessage,
    onLoadEnd,
    onError,
    onGone,
    ref,
  } = props;
  const view = useRef<WebView<object>>(null);
  const keyboardOpener = useRef<TextInputInstance>(null);
  const isOwnText = 'html' in source;

  useImperativeHandle(ref, () => ({
    post(text) {
      // On one platform, `postMessage` of the web view reaches the document instead of the window.
      const data = JSON.stringify(text);
      view.current?.injectJavaScript(
        `window.dispatchEvent(new MessageEvent('message', { data: ${data} })); true;`,
      );
    },
    focus() {
      keyboardOpener.current?.focus();
      view.current?.requestFocus();
    },
  }));

  const cookieScript = isOwnText ? '' : writeCookieScript(source.uri, cookies);
  useEffect(() => {
    if (cookieScript) view.current?.injectJavaScript(cookieScript);
  }, [cookieScript]);

  const page = (
    <WebView<object>
      accessibilityLabel={title}
      allowsFullscreenVideo
      allowsInlineMediaPlayback
      // Before and after loading, because Android may run the first script in the previous page.
      injectedJavaScriptBeforeContentLoaded={cookieScript}
      injectedJavaScript={cookieScript}
      bounces={!isField}
      hideKeyboardAccessoryView={isField}
      // On iOS, pages then store nothing but cookies, which `clearPageCookies` can delete. On Android,
      // each page would delete the cookies of all.
      incognito={IS_IOS && !isOwnText}
      keyboardDisplayRequiresUserAction={!isField}
      nestedScrollEnabled={!isField}
      onContentProcessDidTerminate={onGone}
      onError={onError}
      onLoad={onLoadEnd}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onRenderProcessGone={onGone}
      onShouldStartLoadWithRequest={(request) => mayLoad(request, onNavigate)}
      // The web view would open addresses that aren't listed here in other applications.
      originWhitelist={['*']}
      ref={view}
      scrollEnabled={!isField}
      // `WebView` shows its own error.
      renderError={() => <></>}
      // Links that open a new window would bypass `onNavigate`.
      setSupportMultipleWindows={false}
      sharedCookiesEnabled
      source={source}
      // Other pages expect a white background. At full opacity, some devices draw nothing.
      style={{ opacity: 0.99, backgroundColor: isOwnText ? 'transparent' : undefined }}
    />
  );
  if (!IS_ANDROID || !isField) return page;
  return (
    <>
      {page}
      {/* On Android, focusing a page doesn't open the keyboard, but keeps an open one. */}
      <TextInput
        accessible={false}
        caretHidden
        importantForAccessibility="no"
        ref={keyboardOpener}
        style={OPENER_STYLE}
      />
    </>
  );
};

/** An element without a size can't get the focus. */
const OPENER_STYLE = { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 } as const;

/** Sets the cookies. The script also runs in pages opened later, but only on the same site. */
const writeCookieScript = (uri: string, cookies?: PageCookies) => {
  const [origin] = /^https?:\/\/[^/?#]+/.exec(uri) ?? [];
  const lines = listCookies(cookies).map(
    (cookie) => `document.cookie = ${JSON.stringify(cookie)};`,
  );
  return lines.length > 0
    ? `if (location.origin === ${JSON.stringify(origin)}) { ${lines.join(' ')} } true;`
    : '';
};
