import type { Ref, RefCallback } from 'react';

type AnyRef<T> = Ref<T> | undefined;

/** Creates one ref that sets all the given ones, and empties them when the element is removed. */
export const mergeRefs =
  <T>(refs: readonly AnyRef<T>[]): RefCallback<T> =>
  (view) => {
    const releases = refs.map((ref) => attach(ref, view));
    return () => {
      for (const release of releases) release?.();
    };
  };

function attach<T>(ref: AnyRef<T>, view: T | null): (() => void) | undefined {
  if (typeof ref === 'function') return ref(view) ?? (() => void ref(null));
  if (!ref) return undefined;
  ref.current = view;
  return () => {
    ref.current = null;
  };
}
