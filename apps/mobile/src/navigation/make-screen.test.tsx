import { Analytics, Logger } from '@korvane/utils';
import { act, render, screen } from '@testing-library/react';
import { ThemeWrapperView } from '../theme/ThemeWrapperView';
import { makeScreen } from './make-screen';

const skip = { safeAreaProps: { skip: true } };
let isBroken = true;

const Security = ({ symbol, side }: { symbol: string; side: string }) => `${symbol} ${side}`;
const Quotes = () => {
  if (isBroken) throw new TypeError('no quotes');
  return 'quotes';
};

test('a parameter of the route replaces a prop of the same name', () => {
  const Screen = makeScreen(Security, skip);
  const props = { symbol: 'prop', side: 'buy', route: { params: { symbol: 'parameter' } } };
  expect(render(<Screen {...props} />).container.textContent).toBe('parameter buy');
});

test('an error in a screen is reported with the name of the screen, and the user can try again', () => {
  jest.spyOn(console, 'error').mockImplementation();
  const report = jest.spyOn(Logger, 'error').mockImplementation();
  const count = jest.spyOn(Analytics, 'log');
  const onReload = jest.fn();
  const Screen = makeScreen(Quotes, {
    ...skip,
    boundaryProps: { onReload, extraParams: { symbol: 'A', screen_name: 'other' } },
  });
  const { container } = render(
    <ThemeWrapperView activeColorScheme="light">
      <Screen />
    </ThemeWrapperView>,
  );
  const retry = () => act(() => screen.getByRole('button').click());

  retry();
  expect(report.mock.calls).toEqual(
    Array(2).fill([
      expect.stringMatching(/^TypeError: no quotes, \s+at Quotes/),
      { symbol: 'A', screen_name: 'Quotes' },
    ]),
  );
  expect(count).toHaveBeenCalledTimes(2);

  isBroken = false;
  retry();
  expect(container.textContent).toBe('quotes');
  expect(onReload).toHaveBeenCalledTimes(2);
});
