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

test('a dynamic effect runs for each change, not for the first render', () => {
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

test('earlier values are kept', () => {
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

test('the first value is told, and later ones once they have settled', () => {
  const tell = jest.fn();
  const { result, rerender } = renderHook(({ text }) => useDebounce(text, tell, { delay: 200 }), {
    initialProps: { text: '' },
  });
  rerender({ text: 'e' });
  pass(150);
  rerender({ text: 'et' });
  pass(150);
  expect(result.current).toBe('');
  pass(50);
  expect(result.current).toBe('et');
  expect(tell.mock.calls).toEqual([[''], ['et']]);
});

test('a debounced call still waiting is made when the component goes', () => {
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

test('a timer goes with its component', () => {
  const ring = jest.fn();
  const { result, unmount } = renderHook(useTimer);
  result.current[0].current = setTimeout(ring, 100);
  unmount();
  pass(100);
  expect(ring).not.toHaveBeenCalled();
});

test('equal dependencies keep the result', () => {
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

test('a simulated progress starts empty and stops at its target', () => {
  const { result } = renderHook(() => useFakeProgress({ percent: 90, interval: 50 }));
  expect(result.current).toBe(0);
  pass(500);
  expect(result.current).toBeGreaterThan(0);
  expect(result.current).toBeLessThan(90);
  pass(60_000);
  expect(result.current).toBe(90);
  expect(jest.getTimerCount()).toBe(0);
});

test('an image that failed is not tried again, another one is', () => {
  const { result, rerender } = renderHook(({ address }) => useSafeImageSrc(address), {
    initialProps: { address: 'a.png' },
  });
  act(result.current.onError);
  expect(result.current.src).toBe('');
  rerender({ address: 'b.png' });
  expect(result.current.src).toBe('b.png');
});

test('merged references hold the same view until it goes', () => {
  const object = createRef<HTMLElement>();
  const fn = jest.fn();
  const { unmount, container } = render(<p ref={mergeRefs([object, undefined, fn])} />);
  expect(object.current).toBe(container.firstChild);
  unmount();
  expect(object.current).toBeNull();
  expect(fn).toHaveBeenLastCalledWith(null);
});
