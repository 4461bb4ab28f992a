import { ColorScheme } from '@korvane/ui-kit';
import { fireEvent, render, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import cashDark from '../../assets/images/custom-assets/dark/cash.png';
import cashLight from '../../assets/images/custom-assets/light/cash.png';
import { navigationRef } from '../../navigation/service';
import { ThemeWrapperView } from '../../theme/ThemeWrapperView';
import { SecurityLogo } from './SecurityLogo';
import { type InstrumentRecord, useInstrument } from './use-instrument';
import { useRedirect } from './use-redirect';

const { DARK, LIGHT } = ColorScheme;

const inScheme =
  (scheme: ColorScheme) =>
  ({ children }: { children: ReactNode }) => (
    <ThemeWrapperView activeColorScheme={scheme}>{children}</ThemeWrapperView>
  );

const FUND = { category: 'etf', logo: 'light', logo_dark: 'dark', symbol: 'S', ticker: 'T' };
const SAVINGS = { category: 'savings', logo: 'own', ticker: 'T', symbol: 'S' };

test.each<[ColorScheme, InstrumentRecord | null, object]>([
  [LIGHT, { ...FUND, name: 'Fund' }, { logo: 'light', ticker: 'T', name: 'Fund' }],
  [DARK, { ...FUND, short_name: 'F', name: 'Fund' }, { logo: 'dark', ticker: 'T', name: 'F' }],
  [DARK, { ...FUND, darkLogo: 'other' }, { logo: 'other', ticker: 'T', name: 'S' }],
  [DARK, { ...FUND, logo_dark: '', ticker: null }, { logo: 'light', ticker: '', name: 'S' }],
  [LIGHT, SAVINGS, { logo: cashLight, ticker: '', name: 'savings' }],
  [DARK, { ...SAVINGS, name: 'For a boat' }, { logo: cashDark, ticker: '', name: 'For a boat' }],
  [LIGHT, null, { logo: undefined, ticker: '', name: '' }],
])('in the %s theme, %j has the right logo, ticker and name', (scheme, record, expected) => {
  const { result } = renderHook(() => useInstrument(record), { wrapper: inScheme(scheme) });
  expect(result.current).toEqual(expected);
});

test('a logo that can’t be loaded is replaced with the default image', () => {
  const address = 'https://example.com/logo.png';
  const { container } = render(<SecurityLogo source={address} />, { wrapper: inScheme(LIGHT) });
  const picture = () => container.querySelector('img');
  expect(picture()?.src).toBe(address);
  fireEvent.error(picture() as HTMLElement);
  expect(picture()?.src).not.toBe(address);
});

test('a press opens the page of an instrument, but does nothing for a custom asset', () => {
  const dispatch = jest.fn();
  navigationRef.current = { dispatch } as never;
  const press = (category: string) => renderHook(() => useRedirect('S', category)).result.current();
  press('estate');
  expect(dispatch).not.toHaveBeenCalled();
  press('etf');
  expect(dispatch.mock.calls).toMatchObject([
    [{ type: 'PUSH', payload: { name: 'SECURITY_DETAILS', params: { symbol: 'S' } } }],
  ]);
});
