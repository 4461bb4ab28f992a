import { type DependencyList, type EffectCallback, useEffect, useRef } from 'react';

/** Runs when a dependency changes, but not after the first render. */
export const useDynamicEffect = (effect: EffectCallback, dependencies: DependencyList) => {
  const isFirst = useRef(true);
  const runUnlessFirst = () => {
    if (!isFirst.current) return effect();
    isFirst.current = false;
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names them.
  useEffect(runUnlessFirst, dependencies);
  // React may take a component's effects away and bring them back: that is a first time again.
  useEffect(
    () => () => {
      isFirst.current = true;
    },
    [],
  );
};
