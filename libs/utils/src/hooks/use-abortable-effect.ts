import { type DependencyList, useEffect } from 'react';

/**
 * An effect that gets a signal. The signal is aborted when the dependencies change or the component
 * is removed, so that answers that arrive later can be dropped.
 */
export const useAbortableEffect = (
  // biome-ignore lint/suspicious/noConfusingVoidType: the same type as React's effects.
  effect: (signal: AbortSignal) => void | (() => void),
  dependencies: DependencyList,
) => {
  useEffect(() => {
    const controller = new AbortController();
    const end = effect(controller.signal);
    return () => {
      controller.abort();
      end?.();
    };
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller gives them.
  }, dependencies);
};
