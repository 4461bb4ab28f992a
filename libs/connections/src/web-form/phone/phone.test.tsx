import { act, renderHook } from '@testing-library/react';
import { COUNTRIES } from './countries';
import { formatPhoneNumber, isPhoneValid, stringifyPhoneNumber } from './numbers';
import { usePhoneInputState } from './use-phone-input-state';

test.each([
  ['DE', '0151 23456789', true, '+4915123456789'],
  ['DE', '+49 (0)151 / 234 567-89', true, '+4915123456789'],
  ['IT', '06 698 1234', true, '+39066981234'],
  ['AT', '0664 1234567', true, '+436641234567'],
  // The number contains the calling code of another country.
  ['DE', '+436641234567', true, '+436641234567'],
  ['DE', '0664 1', false, '+490664 1'],
  ['DE', 'call me', false, '+49call me'],
  ['DE', '', false, '+49'],
  ['XX', '0151 23456789', false, '0151 23456789'],
])('in %s, converts %s to the international format', (isoCode, numberText, isValid, sent) => {
  expect(isPhoneValid(numberText, isoCode)).toBe(isValid);
  expect(stringifyPhoneNumber({ isoCode, numberText })).toBe(sent);
});

test('countries have a flag and a calling code, which is shown before the number', () => {
  expect(COUNTRIES.find(({ isoCode }) => isoCode === 'DE')).toEqual({
    isoCode: 'DE',
    flag: '🇩🇪',
    numberPrefix: '+49',
  });
  expect(formatPhoneNumber({ isoCode: 'DE', numberText: '0151' })).toBe('+490151');
});

test('keeps the typed number until it gets another value', () => {
  const told: string[] = [];
  const tell = (text: string) => told.push(text);
  const { result, rerender } = renderHook(usePhoneInputState, {
    initialProps: { value: '1', onTextChange: tell, onChangeFormattedText: tell },
  });
  act(() => result.current.handleTextValueChange('0151'));
  act(() => result.current.handleCountryChange('AT'));
  expect(told).toEqual(['0151', '+490151', '+430151']);
  rerender({ value: '', onTextChange: tell, onChangeFormattedText: tell });
  expect(result.current).toMatchObject({ numberText: '0151', isoCode: 'AT', valid: false });
  rerender({ value: '0664 1234567', onTextChange: tell, onChangeFormattedText: tell });
  expect(result.current).toMatchObject({ numberText: '0664 1234567', valid: true });
});
