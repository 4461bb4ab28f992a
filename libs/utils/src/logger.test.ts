import { Logger } from '.';

const failure = new Error('lost');

test('passes errors to the service, and ignores errors of the service itself', () => {
  const service = { error: jest.fn(), warn: jest.fn(), debug: jest.fn() };
  Logger.use(service);
  Logger.error(failure, { screen: 'ROOT' });
  expect(service.error).toHaveBeenCalledWith(failure, { screen: 'ROOT' });

  service.error.mockImplementation(() => {
    throw new Error('no network');
  });
  expect(() => Logger.error(failure)).not.toThrow();
});
