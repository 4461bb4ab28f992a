import { useTranslation } from '@korvane/translations';
import { Button, RStyleSheet, Typography } from '@korvane/ui-kit';
import { type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Loader } from '../../controls/Loader';
import { useAnnouncedOnPhones } from '../../controls/use-announced';
import { openApplication } from './open-application';
import { PageFrame } from './PageFrame';
import type { PageFrameProps } from './types';
import { useInitWebview } from './use-init-webview';
import { usePageOwner } from './use-page-owner';
import { isWebAddress } from './web-address';

export type { WebViewHandle } from './types';

type Props = Omit<PageFrameProps, 'onGone'> & {
  /**
   * On phones, the page's links may open other applications. For pages of banks and brokers, on
   * which users confirm the sign-in with the bank's own application.
   */
  opensApplications?: boolean;
  /** Called before a field is loaded again. What the user wrote into it is gone. */
  onRestart?: () => void;
  /** Covers the page until it has loaded for the first time. */
  cover?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/**
 * A web page, or a page passed as HTML, within the application. Opens only http and https addresses
 * that `onNavigate` allows. In a browser, `onNavigate` is called only for navigations that the page
 * announces, as described in `frame-messages`.
 */
export const WebView = (props: Props) => (
  <FirstPage key={'uri' in props.source ? props.source.uri : ''} {...props} />
);

const FirstPage = ({ cover = SPINNER, onRestart, opensApplications, style, ...page }: Props) => {
  const { isField, onNavigate, onLoadEnd, onError, source } = page;
  const isReady = useInitWebview();
  const isOwner = usePageOwner('uri' in source);
  const [attempt, setAttempt] = useState(1);
  const isRefused = 'uri' in source && !isWebAddress(source.uri);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');

  const retry = () => {
    setState('loading');
    setAttempt(attempt + 1);
  };
  const fail = () => {
    setState('failed');
    onError?.();
  };
  /** Reloads only a field that is in use. For other pages the user decides. */
  const restart = () => {
    if (!isField || state !== 'shown') return fail();
    onRestart?.();
    retry();
  };
  const follow = (address: string, isTopFrame = false) => {
    if (onNavigate?.(address) === false) return false;
    if (isWebAddress(address)) return true;
    if (opensApplications && isTopFrame) void openApplication(address);
    return false;
  };
  const show = () => {
    setState('shown');
    onLoadEnd?.();
  };

  if (isRefused) return <Failure />;
  if (state === 'failed') return <Failure onRetry={retry} />;
  return (
    <View style={[styles.view, style]}>
      {isReady && isOwner && (
        <PageFrame
          {...page}
          key={attempt}
          onError={fail}
          onGone={restart}
          onLoadEnd={show}
          onNavigate={follow}
        />
      )}
      {state === 'loading' && cover}
    </View>
  );
};

const Failure = ({ onRetry }: { onRetry?: () => void }) => {
  const { t } = useTranslation();
  const text = t('shared:500_headline');
  useAnnouncedOnPhones(text);
  return (
    <View role="alert" style={styles.failure}>
      <Typography align="center">{text}</Typography>
      {onRetry && (
        <Button onPress={onRetry} type="outlined">
          {t('shared:try_again')}
        </Button>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  view: { flex: 1 },
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, padding: 24 },
});

const SPINNER = (
  <View pointerEvents="none" style={[StyleSheet.absoluteFill, { justifyContent: 'center' }]}>
    <Loader />
  </View>
);
