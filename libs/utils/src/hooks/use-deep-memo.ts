import { isEqual } from 'es-toolkit/predicate';
import { type DependencyList, useRef } from 'react';

/** The factory's result, worked out again only when the dependencies differ by their content. */
export const useDeepMemo = <T>(factory: () => T, dependencies: DependencyList): T => {
  const memo = useRef<{ dependencies: DependencyList; value: T }>(undefined);
  if (!memo.current || !isEqual(memo.current.dependencies, dependencies)) {
    memo.current = { dependencies, value: factory() };
  }
  return memo.current.value;
};
