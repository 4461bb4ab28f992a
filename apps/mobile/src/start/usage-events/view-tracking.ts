import { monitoring, onScreenshot } from '@korvane/platform';
import { Analytics, Logger } from '@korvane/utils';
import { debounce } from 'es-toolkit/function';
import { useEffect } from 'react';
import { getCurrentRoute } from '../../navigation/service';
import { isDatadogEnabled } from '../init-monitoring';
import { trackScreen } from './init-analytics';
import { getCodes } from './tellable';

/** People press twice to be sure. */
const BURST = 300;

let lastView = '';
let monitoredScreen: string | undefined;

/** Counts where people are; called whenever something about it may have changed. */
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

/** Tells the monitoring which screen its next reports belong to. */
export const monitorScreen = () => {
  const route = getCurrentRoute();
  if (!isDatadogEnabled || !route || route.key === monitoredScreen) return;
  monitoredScreen = route.key;
  monitoring.showView(route.name);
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
  const route = getCurrentRoute();
  if (!route) return undefined;
  const { name, params } = route;
  return { name, query: JSON.stringify(params ? getCodes(name, params) : '') };
};
