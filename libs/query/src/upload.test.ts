import { answerRequests, startServer } from '@korvane/testing';
import { Logger } from '@korvane/utils';
import { FileTooLarge, GraphqlClient, QueryClient, upload } from '.';

type Api = { putStatus?: number; place?: object | null; isOnDevice?: boolean };
type Sent = { type?: string; authorization?: string; content: string };

let close = () => {};
const report = jest.spyOn(Logger, 'error').mockImplementation();
afterEach(() => {
  jest.useRealTimers();
  report.mockClear();
  close();
});

/** A server that records the files it receives, and an API that gives the addresses for them. */
const setUp = async ({ putStatus = 200, place, isOnDevice = true }: Api = {}) => {
  const files: Sent[] = [];
  const server = await startServer((request, response, content) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', 'content-type');
    response.setHeader('access-control-allow-methods', 'PUT');
    if (request.method !== 'PUT') return response.end();
    const { 'content-type': type, authorization } = request.headers;
    files.push({ type, authorization, content });
    // Without a status, the server never answers.
    if (putStatus) response.writeHead(putStatus).end();
  });
  close = server.close;

  const upload_url = `${server.url}/files`;
  const upload = place === undefined ? { upload_url, upload_id: 'u1' } : place;
  const requests = answerRequests(() => ({ data: { upload } }));
  const { fetch } = globalThis;
  const readDevice = async (content: string) => ({
    ok: isOnDevice,
    arrayBuffer: async () => Buffer.from(content, 'latin1'),
  });
  globalThis.fetch = ((url: string, init?: RequestInit) =>
    url.startsWith('file:') ? readDevice(url.slice(8, 12)) : fetch(url, init)) as never;
  return { requests, files, queryClient: new QueryClient(new GraphqlClient('/graphql')) };
};

const DEVICE_FILE = { uri: 'file:///face', name: 'me.png', type: 'image/png' };

test.each([
  ['without a name', new Blob(['x'], { type: 'image/gif' }), /^\w+\.gif$/, 'image/gif', 'x'],
  ['of an unknown format', new Blob(['x'], { type: 'image/*' }), /^\w+\.jpeg$/, 'image/*', 'x'],
  ['without a type', new Blob(['x']), /^\w+\.jpeg$/, expect.anything(), 'x'],
  ['of the device', DEVICE_FILE, /^me\.png$/, 'image/png', 'face'],
  ['that is a GIF', { uri: 'file:///GIF89a', type: 'image/*' }, /^\w+\.gif$/, 'image/gif', 'GIF8'],
  [
    'that is a PNG',
    { uri: 'file:///\x89PNG', type: 'image/*' },
    /^\w+\.png$/,
    'image/png',
    expect.stringMatching(/PNG$/),
  ],
])('sends the name, type and content of a picture %s', async (_, file, name, type, content) => {
  const { requests, files, queryClient } = await setUp();
  await expect(upload(queryClient, file)).resolves.toBe('u1');
  expect(requests).toMatchObject([{ variables: { filename: expect.stringMatching(name) } }]);
  expect(files).toEqual([{ type, authorization: undefined, content }]);
});

test.each([
  ['the server refuses the file', { putStatus: 403 }, 1],
  ['the API gives no address for the file', { place: null }, 0],
  ['the file is no longer on the device', { isOnDevice: false }, 0],
])('fails and logs an error when %s', async (_, api, sent) => {
  const { files, queryClient } = await setUp(api);
  const failure = await upload(queryClient, DEVICE_FILE).catch((error) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(report.mock.calls).toEqual([[failure]]);
  expect(files).toHaveLength(sent);
});

test('an upload may take long, but fails without progress', async () => {
  const { files, queryClient } = await setUp({ putStatus: 0 });
  const send = jest.spyOn(XMLHttpRequest.prototype, 'send');
  jest.useFakeTimers({ advanceTimers: true });
  const end = jest.fn();
  const outcome = upload(queryClient, DEVICE_FILE).catch(end);
  while (files.length === 0) await jest.advanceTimersByTimeAsync(10);
  for (const _ of Array(5)) {
    await jest.advanceTimersByTimeAsync(25_000);
    send.mock.contexts[0]?.upload.dispatchEvent(new ProgressEvent('progress'));
  }
  expect(end).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(31_000);
  await outcome;
  expect(end).toHaveBeenCalledWith(expect.any(Error));
});

test('fails with its own error when the file is too large', async () => {
  const { queryClient } = await setUp({ putStatus: 413 });
  await expect(upload(queryClient, new Blob(['x']))).rejects.toBeInstanceOf(FileTooLarge);
});
