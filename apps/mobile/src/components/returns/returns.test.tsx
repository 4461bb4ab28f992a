import { defaultContext, PortfolioContext } from '@korvane/portfolio';
import { usePortfolioChartReturnType, useUserReturnTypeSelector } from '@korvane/settings';
import { LIGHT_UI_KIT_PALETTE } from '@korvane/ui-kit';
import { fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import { PortfolioToggleableChartType } from '../../features/portfolio/returns/PortfolioToggleableChartType';
import { Providers, store } from '../../testing/application';
import { PortfolioContextProviderMobile } from '../PortfolioContextProviderMobile';
import { PortfolioSensitiveInfo, SharedPortfolioSensitiveInfo } from '../SensitiveInfo';
import { RelativeReturn } from './RelativeReturn';
import { ToggleableSecurityReturn } from './ToggleableSecurityReturn';

const SHOWN = { currency: 'EUR', subject: 'Apple' };

const FIGURES = {
  returnType: <ToggleableSecurityReturn {...SHOWN} eod={100} value={110} />,
  portfolioChartType: <PortfolioToggleableChartType {...SHOWN} absolute={10} relative={10} />,
};

test.each(Object.entries(FIGURES))(
  'a press switches the %s, on this device and on the server',
  async (setting, element) => {
    const { result } = renderHook(
      () => ({
        returnType: useUserReturnTypeSelector(),
        portfolioChartType: usePortfolioChartReturnType().portfolioChartType,
      }),
      { wrapper: Providers },
    );
    const before = result.current;
    render(<PortfolioContextProviderMobile uuid="">{element}</PortfolioContextProviderMobile>, {
      wrapper: Providers,
    });
    const figure = screen.getByRole('button', { name: '+€10.00 Apple: Show in percent' });
    expect(figure.textContent).toBe('€10.00');
    fireEvent.click(figure);
    expect(figure.textContent).toBe('10.00%');
    const after = { ...before, [setting]: 'relative' };
    expect(store.getState().settings).toMatchObject(after);
    await waitFor(() => expect(result.current).toEqual(after));
  },
);

/** A colour as the browser returns it. */
const write = (color: string) => Object.assign(document.createElement('i').style, { color }).color;
const { negativePerformance, positivePerformance, textPrimary } = LIGHT_UI_KIT_PALETTE;

test.each([
  ['a return of 0', 0, 0, positivePerformance],
  ['a return below the compared one', 3, 5, negativePerformance],
  ['an unknown return', Number.NaN, 0, textPrimary],
])('%s has the right colour', (_, value, compareTo, color) => {
  render(<RelativeReturn compareTo={compareTo} testID="return" value={value} />, {
    wrapper: Providers,
  });
  const text = screen.getByTestId('return').lastElementChild as Element;
  expect(getComputedStyle(text).color).toBe(write(color));
});

const TEXTS = { amount: '€12,480.17 ', others: '+2.4 % ', always: '-1.3 %' };

test.each([
  [{ covered: false, shared: true }, ['amount', 'others', 'always']],
  [{ covered: true, shared: false }, ['others', 'always']],
  [{ covered: true, shared: true }, ['always']],
] as const)('a portfolio with %j shows only %j', (state, seen) => {
  const { container } = render(
    <PortfolioContext value={{ ...defaultContext, ...state }}>
      <PortfolioSensitiveInfo sensitive>{TEXTS.amount}</PortfolioSensitiveInfo>
      <SharedPortfolioSensitiveInfo action="hide">{TEXTS.others}</SharedPortfolioSensitiveInfo>
      <PortfolioSensitiveInfo ignore>{TEXTS.always}</PortfolioSensitiveInfo>
    </PortfolioContext>,
  );
  expect(container.textContent).toBe(seen.map((name) => TEXTS[name]).join(''));
});
