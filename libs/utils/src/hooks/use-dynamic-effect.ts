import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** Runs when a dependency changes, but not after the first render. */
export const useDynamicEffect = (effect: EffectCallback, dependencies: DependencyList) => {
  const isFirst = useRef(true);
  const runUnlessFirst = () => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller gives them.
  useEffect(runUnlessFirst, dependencies);
  // React can remove the effects of a hidden component and run them again later. Then the first run
  // must be skipped again.
  useEffect(
    () => () => {
      isFirst.current = true;
    },
    [],
  );
};
