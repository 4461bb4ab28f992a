import { type EffectCallback, useEffect } from 'react';

/** Runs an effect once after the first render, and its cleanup when the component is unmounted. */
export const useMountEffect = (effect: EffectCallback) => {
  // biome-ignore lint/correctness/useExhaustiveDependencies: must not run again.
  useEffect(effect, []);
};
