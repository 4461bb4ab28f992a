import { useTranslation } from '@korvane/translations';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { useIsOnline } from '../hooks/use-is-online';
import { useRetryWhenOnline } from '../hooks/use-retry-when-online';
import { ErrorFallback } from './ErrorFallback';
import { awaitScreen, useIsLinkStanding, useKeepLink } from './linked-screen';

/** Not every line that is back says so. */
const RETRY_DELAY = 10_000;

/**
 * In the place of all that a screen shows, if it could not be loaded. It offers to try again, and does
 * so by itself when the network is back.
 */
export const ScreenFailed = ({ onRetry }: { onRetry: () => void }) => {
  const { t } = useTranslation();
  const isOnline = useIsOnline();
  useRetryWhenOnline(onRetry);
  useKeepLink();

  // Whoever reads already what a link names goes on reading until its screen is here.
  const isStanding = useIsLinkStanding();
  const isAwaited = useIsFocused() && !isStanding;
  const retry = useEffectEvent(onRetry);
  useEffect(() => {
    if (!isAwaited) return;
    const arrive = awaitScreen();
    const timer = setTimeout(() => retry(), RETRY_DELAY);
    return () => {
      clearTimeout(timer);
      arrive();
    };
  }, [isAwaited]);

  return <ErrorFallback onReload={onRetry} text={isOnline ? undefined : t('errors:offline')} />;
};
