import { DashboardKind } from '@korvane/gql';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { navigationRef } from '../navigation/service';
import { Screens, Providers as wrapper } from '../testing/application';
import { ConnectionWarning } from './ConnectionWarning';

const { BITPANDA, MANUAL, OPEN_BANKING, TRADE_REPUBLIC_SCRAPER, WALLET } = DashboardKind;

type Props = ComponentProps<typeof ConnectionWarning>;

const Form = ({ route }: { route: { params: Props } }) => <ConnectionWarning {...route.params} />;

const Nothing = () => null;

const openForm = (initialParams: Props) => {
  const screens = [
    { name: 'FORM', component: Form, initialParams },
    { name: 'NEXT', component: Nothing },
  ];
  render(<Screens screens={screens} />, { wrapper });
};

const isWarned = () => {
  const dialog = screen.queryByRole<HTMLElement>('dialog');
  return dialog !== null && !dialog.inert;
};

test('warns for each portfolio type whose updates would undo manual entries', () => {
  openForm({ selectedDashboardKind: MANUAL });
  for (const [selectedDashboardKind, expected] of [
    [TRADE_REPUBLIC_SCRAPER, true],
    // Another portfolio of the same kind.
    [TRADE_REPUBLIC_SCRAPER, false],
    [OPEN_BANKING, true],
    [WALLET, false],
    [BITPANDA, true],
  ] as const) {
    expect(isWarned()).toBe(false);
    act(() => navigationRef.current?.setParams({ selectedDashboardKind }));
    expect([selectedDashboardKind, isWarned()]).toEqual([selectedDashboardKind, expected]);
    if (expected) fireEvent.click(screen.getByText('Add Transaction'));
  }
});

test('editing an existing transaction shows no warning', () => {
  openForm({ isEditing: true, selectedDashboardKind: OPEN_BANKING });
  expect(isWarned()).toBe(false);
});

test('a form below another screen doesn’t show its warning there', () => {
  openForm({ selectedDashboardKind: OPEN_BANKING });
  act(() => navigationRef.current?.navigate('NEXT'));
  expect(isWarned()).toBe(false);
  act(() => navigationRef.current?.goBack());
  expect(isWarned()).toBe(true);
});
