import { useRetryWhenOnline } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIsOnline } from '../hooks/use-is-online';
import { ErrorFallback } from './ErrorFallback';
import { awaitScreen, useIsLinkShown, useKeepLink } from './linked-screen';

/** Browsers and devices don't always report that the network is back. */
const RETRY_DELAY_MS = 10_000;

/**
 * Replaces the contents of a screen that could not be loaded. It offers to try again, and tries by
 * itself when the network is back.
 */
export const ScreenFailed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  useRetryWhenOnline(onRetry);
  useKeepLink();

  // Until the linked screen is loaded, the user reads its preview, and can't press the button.
  const isLinkShown = useIsLinkShown();
  const isAwaited = useIsFocused() && !isLinkShown;
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    if (!isAwaited) return;
    const stopWaiting = awaitScreen();
    const timer = setTimeout(() => retry(), RETRY_DELAY_MS);
    return () => {
      clearTimeout(timer);
      stopWaiting();
    };
  }, [isAwaited]);

  return <ErrorFallback onReload={onRetry} text={isOnline ? undefined : t('errors:offline')} />;
};
