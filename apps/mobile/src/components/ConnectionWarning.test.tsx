import { DashboardKind } from '@korvane/gql';
import { fireEvent, render, screen } from '@testing-library/react';
import { Providers as wrapper } from '../testing/application';
import { ConnectionWarning } from './ConnectionWarning';

const { BITPANDA, MANUAL, OPEN_BANKING, TRADE_REPUBLIC_SCRAPER, WALLET } = DashboardKind;

const isWarned = () => {
  const dialog = screen.queryByRole<HTMLElement>('dialog');
  return dialog !== null && !dialog.inert;
};

test('warns for each portfolio type whose updates would undo manual entries', () => {
  const { rerender } = render(<ConnectionWarning selectedDashboardKind={MANUAL} />, { wrapper });
  for (const [kind, expected] of [
    [TRADE_REPUBLIC_SCRAPER, true],
    // Another portfolio of the same kind.
    [TRADE_REPUBLIC_SCRAPER, false],
    [OPEN_BANKING, true],
    [WALLET, false],
    [BITPANDA, true],
  ] as const) {
    expect(isWarned()).toBe(false);
    rerender(<ConnectionWarning selectedDashboardKind={kind} />);
    expect([kind, isWarned()]).toEqual([kind, expected]);
    if (expected) fireEvent.click(screen.getByText('Add Transaction'));
  }
});

test('editing an existing transaction shows no warning', () => {
  render(<ConnectionWarning isEditing selectedDashboardKind={OPEN_BANKING} />, { wrapper });
  expect(isWarned()).toBe(false);
});
