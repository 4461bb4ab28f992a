import { act, render, renderHook } from '@testing-library/react';
import { createRef, StrictMode } from 'react';
import {
  mergeRefs,
  useDebounce,
  useDebouncedCallback,
  useDeepMemo,
  useDynamicEffect,
  useFakeProgress,
  usePrevious,
  usePreviousNonNullish,
  useSafeImageSrc,
  useTimer,
} from '..';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => void jest.useRealTimers());

const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

test('useDynamicEffect runs after each change, but not after the first render', () => {
  const effect = jest.fn();
  const { rerender } = renderHook(({ type }) => useDynamicEffect(() => effect(type), [type]), {
    initialProps: { type: 'BUYING' },
    wrapper: StrictMode,
  });
  rerender({ type: 'BUYING' });
  expect(effect).not.toHaveBeenCalled();
  rerender({ type: 'SELLING' });
  expect(effect.mock.calls).toEqual([['SELLING']]);
});

test('usePrevious and usePreviousNonNullish return earlier values', () => {
  const { result, rerender } = renderHook(
    ({ value }) => [usePrevious(value), usePreviousNonNullish(value)],
    { initialProps: { value: 1 as number | null } },
  );
  expect(result.current).toEqual([undefined, undefined]);
  rerender({ value: null });
  expect(result.current).toEqual([1, 1]);
  rerender({ value: 2 });
  expect(result.current).toEqual([null, 1]);
});

test('useDebounce calls back with the first value, and later with values that stayed unchanged', () => {
  const onSettled = jest.fn();
  const { result, rerender } = renderHook(
    ({ text }) => useDebounce(text, onSettled, { delay: 200 }),
    {
      initialProps: { text: '' },
    },
  );
  rerender({ text: 'e' });
  pass(150);
  rerender({ text: 'et' });
  pass(150);
  expect(result.current).toBe('');
  pass(50);
  expect(result.current).toBe('et');
  expect(onSettled.mock.calls).toEqual([[''], ['et']]);
});

test('useDebouncedCallback makes a waiting call when the component is unmounted', () => {
  const save = jest.fn();
  const { result, unmount } = renderHook(() => useDebouncedCallback(save, 300));
  result.current('a');
  result.current('ab');
  pass(300);
  result.current('abc');
  unmount();
  pass(300);
  expect(save.mock.calls).toEqual([['ab'], ['abc']]);
});

test('useTimer cancels the timer when the component is unmounted', () => {
  const ring = jest.fn();
  const { result, unmount } = renderHook(useTimer);
  result.current[0].current = setTimeout(ring, 100);
  unmount();
  pass(100);
  expect(ring).not.toHaveBeenCalled();
});

test('useDeepMemo keeps the result while the dependencies are equal', () => {
  const { result, rerender } = renderHook(
    ({ filter }) => useDeepMemo(() => ({ filter }), [filter]),
    {
      initialProps: { filter: { ids: [1] } },
    },
  );
  const first = result.current;
  rerender({ filter: { ids: [1] } });
  expect(result.current).toBe(first);
  rerender({ filter: { ids: [2] } });
  expect(result.current.filter.ids).toEqual([2]);
});

test('useFakeProgress starts at 0 and stops at its target', () => {
  const { result } = renderHook(() => useFakeProgress({ percent: 90, interval: 50 }));
  expect(result.current).toBe(0);
  pass(500);
  expect(result.current).toBeGreaterThan(0);
  expect(result.current).toBeLessThan(90);
  pass(60_000);
  expect(result.current).toBe(90);
  expect(jest.getTimerCount()).toBe(0);
});

test('useSafeImageSrc returns no address after it has failed, until the address changes', () => {
  const { result, rerender } = renderHook(({ address }) => useSafeImageSrc(address), {
    initialProps: { address: 'a.png' },
  });
  act(result.current.onError);
  expect(result.current.src).toBe('');
  rerender({ address: 'b.png' });
  expect(result.current.src).toBe('b.png');
});

test('mergeRefs sets all refs, and empties them when the element is removed', () => {
  const object = createRef<HTMLElement>();
  const fn = jest.fn();
  const { unmount, container } = render(<p ref={mergeRefs([object, undefined, fn])} />);
  expect(object.current).toBe(container.firstChild);
  unmount();
  expect(object.current).toBeNull();
  expect(fn).toHaveBeenLastCalledWith(null);
});
