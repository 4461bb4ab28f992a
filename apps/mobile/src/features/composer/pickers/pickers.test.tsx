import { act, renderHook, waitFor } from '@testing-library/react';
import type { PostInstrument } from '../post-form';
import { useGiphy } from './gifs/use-giphy';
import { addInstrument } from './instruments/use-handle-search-select';

const toInstrument = (symbol: string) => ({ symbol }) as PostInstrument;

test.each([
  ['ABC', 'D', 'ABCD'],
  ['ABC', 'A', 'ABC'],
  ['ABCDEFGHIJ', 'K', 'BCDEFGHIJK'],
  ['ABCDEFGHIJ', 'C', 'ABCDEFGHIJ'],
])('with %s chosen, %s leads to %s', (chosen, added, expected) => {
  const instruments = addInstrument([...chosen].map(toInstrument), toInstrument(added));
  expect(instruments.map(({ symbol }) => symbol).join('')).toBe(expected);
});

/** The service, which answers when it is told to. */
const playService = (total_count: number) => {
  const requests: { text: string; offset: number; answer: () => void }[] = [];
  jest.spyOn(globalThis, 'fetch').mockImplementation((url) => {
    const query = new URL(String(url)).searchParams;
    const [text, offset] = [query.get('q') ?? '', Number(query.get('offset'))];
    const length = Math.min(Number(query.get('limit')), total_count - offset);
    const data = Array.from({ length }, (_, index) => ({ id: `${text} ${offset + index}` }));
    const { promise, resolve } = Promise.withResolvers<Response>();
    const body = { data, pagination: { total_count } };
    requests.push({
      text,
      offset,
      answer: () => resolve({ ok: true, json: async () => body } as Response),
    });
    return promise;
  });
  return requests;
};

test('GIFs come page by page, each once, and never for a text that was typed before', async () => {
  const requests = playService(15);
  const { result } = renderHook(() => useGiphy());
  const getIds = () => result.current.found.list.map(({ id }) => id);
  await waitFor(() => expect(requests).toHaveLength(1));
  act(() => result.current.fetchMore());
  act(() => requests[0]?.answer());
  await waitFor(() => expect(getIds()).toHaveLength(12));

  act(() => result.current.fetchMore());
  act(() => result.current.fetchMore());
  act(() => requests[1]?.answer());
  await waitFor(() => expect(getIds()).toHaveLength(15));
  act(() => result.current.fetchMore());
  expect(requests.map(({ text, offset }) => [text, offset])).toEqual([
    ['economy', 0],
    ['economy', 12],
  ]);

  act(() => result.current.handleChange('bull'));
  await waitFor(() => expect(requests).toHaveLength(3));
  act(() => result.current.handleChange('bear'));
  await waitFor(() => expect(requests).toHaveLength(4));
  act(() => requests[3]?.answer());
  await waitFor(() => expect(getIds()[0]).toBe('bear 0'));
  await act(async () => requests[2]?.answer());
  expect(getIds()[0]).toBe('bear 0');
});
