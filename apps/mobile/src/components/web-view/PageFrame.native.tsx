import { IS_ANDROID } from '@korvane/platform';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { TextInput, type TextInputInstance } from 'react-native';
import WebView from 'react-native-webview';
import { mayLoad } from './may-load';
import { listCookies, type PageCookies } from './page-cookies';
import type { PageFrameProps } from './types';

/** A page in the device's own web view. */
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
      // Its own way reaches the window on one platform and the document on the other.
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
      injectedJavaScriptBeforeContentLoaded={cookieScript}
      bounces={!isField}
      hideKeyboardAccessoryView={isField}
      keyboardDisplayRequiresUserAction={!isField}
      nestedScrollEnabled={!isField}
      onContentProcessDidTerminate={onGone}
      onError={onError}
      onLoad={onLoadEnd}
      onMessage={onMessage && (({ nativeEvent }) => onMessage(nativeEvent.data))}
      onRenderProcessGone={onGone}
      onShouldStartLoadWithRequest={(request) => mayLoad(request, onNavigate)}
      // A web view would hand what isn't listed here to other applications, without asking.
      originWhitelist={['*']}
      ref={view}
      scrollEnabled={!isField}
      // Our failure is drawn in place of its own.
      renderError={() => <></>}
      // A window of its own would escape the question where a page leads.
      setSupportMultipleWindows={false}
      sharedCookiesEnabled
      source={source}
      // Pages of others expect to be drawn on paper. Some devices draw nothing at full opacity.
      style={{ opacity: 0.99, backgroundColor: isOwnText ? 'transparent' : undefined }}
    />
  );
  if (!IS_ANDROID || !isField) return page;
  return (
    <>
      {page}
      {/* There, a page that gets the focus opens no keyboard, but keeps one that is open. */}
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

/** What has no size can't have the focus. */
const OPENER_STYLE = { position: 'absolute', width: 1, height: 1, padding: 0, opacity: 0 } as const;

/** Runs in every page that is opened later, too; those of other sites are left alone. */
const writeCookieScript = (uri: string, cookies?: PageCookies) => {
  const [origin] = /^https?:\/\/[^/?#]+/.exec(uri) ?? [];
  const lines = listCookies(cookies).map(
    (cookie) => `document.cookie = ${JSON.stringify(cookie)};`,
  );
  return lines.length > 0
    ? `if (location.origin === ${JSON.stringify(origin)}) { ${lines.join(' ')} } true;`
    : '';
};
