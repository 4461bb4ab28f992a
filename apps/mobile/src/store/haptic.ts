import { type HapticKind, vibrate } from '@korvane/platform';
import { throttle } from 'es-toolkit/function';
import selectors from './selectors';
import { services } from './services';

/** Lets a finger feel that something happened, unless its owner doesn't want that. */
export const triggerHapticEffect = (kind: HapticKind = 'selection') => {
  // Where a broker's form is all there is, nobody's settings are known.
  const state = services.store?.getState();
  if (!state || selectors.settings.haptic(state).enabled) vibrate(kind);
};

/** For a finger that moves across many points. */
export const throttledHaptic = throttle(triggerHapticEffect, 50);
