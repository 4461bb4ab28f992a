import { ReturnType } from '@korvane/settings';
import { renderHook } from '@testing-library/react';
import { Providers } from '../testing/application';
import { useTimeseriesTypographySizes } from './use-timeseries-typography-sizes';

test.each([
  ['an amount', ReturnType.ABSOLUTE, 37.71, 76_823.82, 'hero'],
  ['a difference that isn’t quite 0', ReturnType.ABSOLUTE, 3.6e-12, 76_823.82, 'hero'],
  ['a percentage', ReturnType.RELATIVE, 0.0490872364412, 76_823.82, 'hero'],
  ['long amounts', ReturnType.ABSOLUTE, 1_234_567.89, 76_823_000.82, 'large'],
])(
  'beside %s, the total is as large as its length allows',
  (_, returnType, returnValue, totalValue, size) => {
    const { result } = renderHook(
      () => useTimeseriesTypographySizes({ returnType, returnValue, totalValue }),
      { wrapper: Providers },
    );
    expect(result.current.totalValueSize).toBe(size);
  },
);
