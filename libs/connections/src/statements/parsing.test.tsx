import { refusal, startServer } from '@korvane/testing';
import { setUpApi } from '@korvane/testing/client';
import { Logger } from '@korvane/utils';
import { renderHook } from '@testing-library/react';
import { useParseBrokerStatement } from './use-parse-broker-statement';

const purchase = { type: 'Buy', isin: 'US0378331005', datetime: '2024-03-02', price: 9, shares: 1 };
const unread = { status: 'error', activities: [] };
const read = { status: 'success', errorMessage: null, activities: [purchase] };

test.each([
  ['partly readable', 200, { parseBrokerStatement: read }, read],
  ['unreadable', 200, null, { ...unread, errorMessage: 'not_found_isin' }],
  ['too large', 413, null, { ...unread, errorMessage: 'file_too_large' }],
  ['not uploaded', 0, null, { ...unread, errorMessage: 'file_upload_failed' }],
])('reports a statement that is %s', async (_, status, data, expected) => {
  jest.spyOn(Logger, 'error').mockImplementation();
  const { url, close } = await startServer((request, response) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', 'content-type');
    response.setHeader('access-control-allow-methods', 'PUT');
    if (!status && request.method === 'PUT') response.destroy();
    else response.writeHead(request.method === 'PUT' ? status : 200).end();
  });
  const { wrapper } = setUpApi(({ operationName }: { operationName?: string }) =>
    operationName === 'parseBrokerStatement'
      ? { ...refusal({}), data }
      : { data: { upload: { upload_url: url, upload_id: 'u1' } } },
  );
  const { result } = renderHook(() => useParseBrokerStatement(), { wrapper });
  const file = new File(['x'], 'march.csv', { type: 'text/csv' }) as never;
  const answer = await result.current({ variables: { file } });
  close();
  expect(answer.data.parseBrokerStatement).toEqual(expected);
});
