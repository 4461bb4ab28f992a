import { TEST_ID_TABLE } from './test-id-table';

/** Loads the table as on this platform. */
const startOn = (platform: 'android' | 'web') => {
  let module: typeof import('./test-ids') | undefined;
  jest.isolateModules(() => {
    jest.doMock('@korvane/platform', () => ({
      IS_ANDROID: platform === 'android',
      APPLICATION_ID: 'com.korvane.app',
    }));
    module = require('./test-ids');
  });
  if (!module) throw new Error('The module did not load.');
  return module;
};

test.each([
  ['android', 'com.korvane.app:id/'],
  ['web', ''],
] as const)('automation finds an element on %s', (platform, prefix) => {
  const { TEST_IDS, getControlName, getTestId } = startOn(platform);
  expect(TEST_IDS.TRANSACTION_FILTERS.BUY).toBe(`${prefix}TRASNACTION_FILTER_BUY`);
  expect(TEST_IDS.SEARCH.SUGGESTED.instruments).toBe(`${prefix}SEARCH_SUGGESTED_INSTRUMENTS`);
  expect(getTestId(`${TEST_IDS.RATIO}_1`)).toBe(`${prefix}RATIO_1`);
  expect(getTestId('')).toBeUndefined();
  expect(getControlName(`${TEST_IDS.BENCHMARKING.REMOVE_ITEM_BUTTON}_My savings`)).toBe(
    TEST_ID_TABLE.BENCHMARKING.REMOVE_ITEM_BUTTON,
  );
});
