/** @jest-environment node */
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { Logger } from '@korvane/utils';
import { GraphqlClient, QueryClient, upload } from '.';

type Api = { putStatus?: number; place?: object | null; fileStatus?: number };

/** A server that gives places for files, and keeps what it is sent; it plays the device, too. */
const setUp = async ({ putStatus = 200, place, fileStatus = 200 }: Api = {}) => {
  const names: string[] = [];
  const files: { type?: string; authorization?: string; content: string }[] = [];
  const server = createServer(async (request, response) => {
    let content = '';
    for await (const chunk of request) content += chunk;
    if (request.method === 'PUT') {
      const { 'content-type': type, authorization } = request.headers;
      files.push({ type, authorization, content });
      response.writeHead(putStatus).end();
      return;
    }
    if (request.method === 'GET') {
      response.writeHead(fileStatus).end('face');
      return;
    }
    names.push(JSON.parse(content).variables.filename);
    response.setHeader('content-type', 'application/json');
    const upload = place === undefined ? { upload_url: `${url}/files`, upload_id: 'u1' } : place;
    response.end(JSON.stringify({ data: { upload } }));
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  const url = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  const headers = () => ({ Authorization: 'Token t' });
  const queryClient = new QueryClient(new GraphqlClient(url, { headers }));
  return { url, names, files, queryClient, close: () => server.close() };
};

const DEVICE_FILE = { uri: 'data:text/plain,face', name: 'me.png', type: 'image/png' };

test.each([
  ['a nameless picture', new Blob(['x'], { type: 'image/gif' }), /^\w+\.gif$/, 'image/gif', 'x'],
  ['any picture', new Blob(['x'], { type: 'image/*' }), /^\w+\.jpeg$/, 'image/*', 'x'],
  ['a file of no type', new Blob(['x']), /^\w+\.jpeg$/, undefined, 'x'],
  ['a file of the device', DEVICE_FILE, /^me\.png$/, 'image/png', 'face'],
])('%s is announced by name and sent as it is', async (_, file, name, type, content) => {
  const { names, files, queryClient, close } = await setUp();
  await expect(upload(queryClient, file)).resolves.toBe('u1');
  close();
  expect(names).toEqual([expect.stringMatching(name)]);
  expect(files).toEqual([{ type, authorization: undefined, content }]);
});

test.each([
  ['refused', { putStatus: 403 }, 1],
  ['given no place', { place: null }, 0],
  ['gone from the device', { fileStatus: 404 }, 0],
])('a file that is %s is a failure, and reported', async (_, api, sent) => {
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const { url, files, queryClient, close } = await setUp(api);
  const file = { ...DEVICE_FILE, uri: `${url}/device` };
  const failure = await upload(queryClient, file).catch((error) => error);
  close();
  expect(failure).toBeInstanceOf(Error);
  expect(report.mock.calls).toEqual([[failure]]);
  expect(files).toHaveLength(sent);
  report.mockRestore();
});
