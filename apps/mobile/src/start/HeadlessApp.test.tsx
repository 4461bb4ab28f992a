import { act, render, screen } from '@testing-library/react';
import { AppState } from 'react-native';
import { HeadlessApp } from './HeadlessApp';

jest.mock('../../../../libs/platform/src/device', () => ({ IS_IOS: true }));
jest.mock('./App', () => ({ App: () => 'Portfolio' }));

test('a start in the background draws nothing until the application comes to the foreground', () => {
  let state = 'background';
  let tell = () => {};
  jest.spyOn(AppState, 'currentState', 'get').mockImplementation(() => state as never);
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    tell = listener as never;
    return { remove() {} } as never;
  });
  const change = (next: string) =>
    act(() => {
      state = next;
      tell();
    });

  render(<HeadlessApp />);
  expect(screen.queryByText('Portfolio')).toBeNull();
  change('active');
  expect(screen.getByText('Portfolio')).toBeTruthy();
  change('background');
  expect(screen.getByText('Portfolio')).toBeTruthy();
});
