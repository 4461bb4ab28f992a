type Device = typeof import('.');

/** Loads the module as on a device with this system. */
const start = (OS: string, Version: string | number): Device => {
  let device: Device | undefined;
  jest.isolateModules(() => {
    // The compiler replaces the import from `react-native` with this one.
    jest.doMock('react-native-web/dist/exports/Platform', () => ({ OS, Version }));
    device = require('.');
  });
  if (!device) throw new Error('The module did not load.');
  return device;
};

test.each([
  ['ios', '13.7', true, false, false],
  ['ios', '14.2', true, false, true],
  ['android', 34, false, true, false],
  ['web', '0.0.0', false, false, false],
])('recognises the system %s %s', (os, version, isIos, isAndroid, isAbove14) => {
  const device = start(os, version);
  expect([device.IS_IOS, device.IS_ANDROID, device.IS_ABOVE_14_IOS]).toEqual([
    isIos,
    isAndroid,
    isAbove14,
  ]);
});

test('the id of a browser is stored, or created for each start if the storage is blocked', () => {
  const id = start('web', '').DEVICE_UNIQUE_ID;
  expect(start('web', '').DEVICE_UNIQUE_ID).toBe(id);

  jest.spyOn(Storage.prototype, 'getItem').mockImplementation(() => {
    throw new Error('denied');
  });
  expect(start('web', '').DEVICE_UNIQUE_ID).toMatch(/^[0-9a-f]{32}$/);
});
