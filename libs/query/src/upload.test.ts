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

/** A server that keeps what it is sent, and an API that gives places on it. */
const setUp = async ({ putStatus = 200, place, isOnDevice = true }: Api = {}) => {
  const files: Sent[] = [];
  const server = await startServer((request, response, content) => {
    response.setHeader('access-control-allow-origin', '*');
    response.setHeader('access-control-allow-headers', 'content-type');
    response.setHeader('access-control-allow-methods', 'PUT');
    if (request.method !== 'PUT') return response.end();
    const { 'content-type': type, authorization } = request.headers;
    files.push({ type, authorization, content });
    // Without a status, nothing is ever heard of the file again.
    if (putStatus) response.writeHead(putStatus).end();
  });
  close = server.close;

  const upload_url = `${server.url}/files`;
  const upload = place === undefined ? { upload_url, upload_id: 'u1' } : place;
  const requests = answerRequests(() => ({ data: { upload } }));
  const { fetch } = globalThis;
  const readDevice = async (content: string) => ({
    ok: isOnDevice,
    arrayBuffer: async () => Buffer.from(content),
  });
  globalThis.fetch = ((url: string, init?: RequestInit) =>
    url.startsWith('file:') ? readDevice(url.slice(8, 12)) : fetch(url, init)) as never;
  return { requests, files, queryClient: new QueryClient(new GraphqlClient('/graphql')) };
};

const DEVICE_FILE = { uri: 'file:///face', name: 'me.png', type: 'image/png' };

test.each([
  ['a nameless picture', new Blob(['x'], { type: 'image/gif' }), /^\w+\.gif$/, 'image/gif', 'x'],
  ['any picture', new Blob(['x'], { type: 'image/*' }), /^\w+\.jpeg$/, 'image/*', 'x'],
  ['a file of no type', new Blob(['x']), /^\w+\.jpeg$/, expect.anything(), 'x'],
  ['a file of the device', DEVICE_FILE, /^me\.png$/, 'image/png', 'face'],
  ['what moves', { uri: 'file:///GIF89a', type: 'image/*' }, /^\w+\.gif$/, 'image/gif', 'GIF8'],
])('%s is announced by name and sent as it is', async (_, file, name, type, content) => {
  const { requests, files, queryClient } = await setUp();
  await expect(upload(queryClient, file)).resolves.toBe('u1');
  expect(requests).toMatchObject([{ variables: { filename: expect.stringMatching(name) } }]);
  expect(files).toEqual([{ type, authorization: undefined, content }]);
});

test.each([
  ['refused', { putStatus: 403 }, 1],
  ['given no place', { place: null }, 0],
  ['gone from the device', { isOnDevice: false }, 0],
])('a file that is %s is a failure, and reported', async (_, api, sent) => {
  const { files, queryClient } = await setUp(api);
  const failure = await upload(queryClient, DEVICE_FILE).catch((error) => error);
  expect(failure).toBeInstanceOf(Error);
  expect(report.mock.calls).toEqual([[failure]]);
  expect(files).toHaveLength(sent);
});

test('a file may take long, but not stand still', async () => {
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

test('whoever sends too much can be told so', async () => {
  const { queryClient } = await setUp({ putStatus: 413 });
  await expect(upload(queryClient, new Blob(['x']))).rejects.toBeInstanceOf(FileTooLarge);
});
