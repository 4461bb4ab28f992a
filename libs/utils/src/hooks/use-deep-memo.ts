import { isEqual } from 'es-toolkit/predicate';
import { type DependencyList, useRef } from 'react';

/** Like `useMemo`, but compares the dependencies by their content. */
export const useDeepMemo = <T>(factory: () => T, dependencies: DependencyList): T => {
  const memo = useRef<{ dependencies: DependencyList; value: T }>(undefined);
  if (!memo.current || !isEqual(memo.current.dependencies, dependencies)) {
    memo.current = { dependencies, value: factory() };
  }
  return memo.current.value;
};
