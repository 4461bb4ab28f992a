import { monitoring, onScreenshot } from '@korvane/platform';
import { Analytics, Logger } from '@korvane/utils';
import { debounce } from 'es-toolkit/function';
import { useEffect } from 'react';
import { getCurrentRoute } from '../../navigation/service';
import { isDatadogEnabled } from '../init-monitoring';
import { trackScreen } from './init-analytics';
import { getCodes } from './tellable';

/** Several screenshots within this time count as one. */
const SCREENSHOT_INTERVAL_MS = 300;

let lastView = '';
let monitoredScreen: string | undefined;

/** Reports the open screen. To be called whenever it may have changed. */
export const trackView = () => {
  try {
    monitorScreen();
    const screen = describeScreen();
    const view = `${getCurrentRoute()?.key} ${screen?.query}`;
    if (!screen || view === lastView) return;
    lastView = view;
    trackScreen(screen.name, screen.query);
  } catch (error) {
    Logger.error(error);
  }
};

/** Tells the monitoring the open screen for its next reports. */
export const monitorScreen = () => {
  const route = getCurrentRoute();
  if (!isDatadogEnabled || !route || route.key === monitoredScreen) return;
  monitoredScreen = route.key;
  monitoring.showView(route.name);
};

/** Reports of which screens users take screenshots. */
export const useScreenshotTracking = () =>
  useEffect(() => {
    const log = debounce(() => {
      const screen = describeScreen();
      if (screen) Analytics.log(Analytics.EVENTS.SCREENSHOT_CAPTURED, screen);
    }, SCREENSHOT_INTERVAL_MS);
    const stop = onScreenshot(log);
    return () => {
      stop();
      log.cancel();
    };
  }, []);

const describeScreen = () => {
  const route = getCurrentRoute();
  if (!route) return undefined;
  const { name, params } = route;
  return { name, query: JSON.stringify(params ? getCodes(name, params) : '') };
};
