import { onUncaughtError } from './index.native';

test('the phone’s own report of a crash contains no secret either', () => {
  jest.replaceProperty(globalThis as unknown as { __DEV__: boolean }, '__DEV__', false);
  const crash = jest.fn();
  let handle = crash;
  const ErrorUtils = {
    getGlobalHandler: () => crash,
    setGlobalHandler(handler: typeof crash) {
      handle = handler;
    },
  };
  Object.assign(globalThis, { ErrorUtils });
  const report = jest.fn((error: unknown) => String(error));
  onUncaughtError(report, (text) => text.replaceAll('secret', '…'));

  handle(new TypeError('No page for secret'), true);
  expect(report).toHaveReturnedWith('TypeError: No page for secret');
  const [[error, isFatal]] = crash.mock.calls;
  expect([error.message, isFatal]).toEqual(['No page for …', true]);
  expect(error.stack).toMatch(/^TypeError: No page for …\n/);
});
