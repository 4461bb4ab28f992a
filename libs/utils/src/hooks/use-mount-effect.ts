import { type EffectCallback, useEffect } from 'react';

/** Runs once, after the component has first been shown; what it returns runs when it goes. */
export const useMountEffect = (effect: EffectCallback) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: a later effect is not meant to run.
  useEffect(effect, []);
};
