import { onScreenshot } from '@korvane/platform';
import { Analytics, Logger } from '@korvane/utils';
import { debounce } from 'es-toolkit/function';
import { useEffect } from 'react';
import { navigationRef } from '../../navigation/service';
import { trackScreen } from './init-analytics';
import { getCodes } from './tellable';

/** People press twice to be sure. */
const BURST = 300;

let lastView = '';

/** Counts where people are; called whenever something about it may have changed. */
export const trackView = () => {
  try {
    const screen = describeScreen();
    const view = `${navigationRef.current?.getCurrentRoute()?.key} ${screen?.query}`;
    if (!screen || view === lastView) return;
    lastView = view;
    trackScreen(screen.name, screen.query);
  } catch (error) {
    Logger.error(error);
  }
};

/** Counts what people find worth a picture. */
export const useScreenshotTracking = () =>
  useEffect(() => {
    const log = debounce(() => {
      const screen = describeScreen();
      if (screen) Analytics.log(Analytics.EVENTS.SCREENSHOT_CAPTURED, screen);
    }, BURST);
    const stop = onScreenshot(log);
    return () => {
      stop();
      log.cancel();
    };
  }, []);

const describeScreen = () => {
  const route = navigationRef.current?.getCurrentRoute();
  return (
    route && { name: route.name, query: JSON.stringify(route.params ? getCodes(route.params) : '') }
  );
};
