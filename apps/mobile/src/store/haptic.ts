import { type HapticKind, vibrate } from '@korvane/platform';
import { throttle } from 'es-toolkit/function';
import selectors from './selectors';
import { services } from './services';

/** Lets a finger feel that something happened, unless its owner doesn't want that. */
export const triggerHapticEffect = (kind: HapticKind = 'selection') => {
  if (selectors.settings.haptic(services.store.getState()).enabled) vibrate(kind);
};

/** For a finger that moves across many points. */
export const throttledHaptic = throttle(triggerHapticEffect, 50);
