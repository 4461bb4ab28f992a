import { act, renderHook, waitFor } from '@testing-library/react';
import { useEntry } from './use-entry';

test('a refusal undoes what was sent, but nothing that was typed since', async () => {
  const refusals: (() => void)[] = [];
  const save = (_: string, takeBack: () => void) => void refusals.push(takeBack);
  const { result } = renderHook(() => useEntry<string>('0', { delay: 1, save }));
  act(() => result.current[1]('26'));
  await waitFor(() => expect(refusals).toHaveLength(1));
  act(() => result.current[1]('26,5'));
  act(() => refusals[0]?.());
  expect(result.current[0]).toBe('26,5');
  await waitFor(() => expect(refusals).toHaveLength(2));
  act(() => refusals[1]?.());
  expect(result.current[0]).toBe('0');
});
