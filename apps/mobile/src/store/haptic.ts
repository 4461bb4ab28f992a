import { type HapticKind, vibrate } from '@korvane/platform';
import { throttle } from 'es-toolkit/function';
import selectors from './selectors';
import { services } from './services';

/** Lets the device vibrate, unless the user has switched that off. */
export const triggerHapticEffect = (kind: HapticKind = 'selection') => {
  if (selectors.settings.haptic(services.store.getState()).enabled) vibrate(kind);
};

/** For movements of a finger that cross many points quickly. */
export const throttledHaptic = throttle(triggerHapticEffect, 50);
