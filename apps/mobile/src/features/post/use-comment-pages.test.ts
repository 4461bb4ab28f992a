import { NetworkStatus } from '@korvane/query';
import { act, renderHook } from '@testing-library/react';
import { useCommentPages } from './use-comment-pages';

test('the next page follows if the end was reached while the comments were loaded again', async () => {
  const fetchPage = jest.fn(async () => ({}));
  const refetch = jest.fn();
  const { result, rerender } = renderHook(
    (networkStatus: NetworkStatus) => {
      const query = { loading: networkStatus !== NetworkStatus.ready, networkStatus, refetch };
      return useCommentPages({ fetchPage, list: { count: 30, nextOffset: 20 }, query });
    },
    { initialProps: NetworkStatus.refetch },
  );
  act(() => result.current.loadMore());
  expect(fetchPage).not.toHaveBeenCalled();
  await act(async () => rerender(NetworkStatus.ready));
  expect(fetchPage).toHaveBeenCalledWith(20);

  // Lists also report their end while a page is loading.
  rerender(NetworkStatus.fetchMore);
  act(() => result.current.loadMore());
  await act(async () => rerender(NetworkStatus.ready));
  expect(fetchPage).toHaveBeenCalledTimes(1);
});
