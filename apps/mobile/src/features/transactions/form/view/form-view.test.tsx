import { dayjs, formatDate } from '@korvane/utils';
import { fireEvent, render, screen } from '@testing-library/react';
import { ROUTE } from '../../../../navigation/route';
import { TEST_IDS } from '../../../../test-ids';
import { connectSandbox, Providers, Screens } from '../../../../testing/application';
import { APPLE, openPortfolios } from '../model/testing';
import { TransactionCreationStack } from '../TransactionCreationStack';

connectSandbox();

const { stack, FORM } = ROUTE.TRANSACTION_CREATION;
const IDS = TEST_IDS.TRANSACTIONS_FORM;

const openForm = async () => {
  const [portfolio] = await openPortfolios('private@example.com');
  const params = { instrument: APPLE, category: 'stock' };
  const initialParams = { portfolioUUID: portfolio?.uuid, screen: FORM, params };
  render(
    <Screens screens={[{ name: stack, component: TransactionCreationStack, initialParams }]} />,
    {
      wrapper: Providers,
    },
  );
};

test('the chosen instrument is read out, although a search gives only its short name', async () => {
  await openForm();
  expect(await screen.findByRole('combobox', { name: 'Add security, Apple' })).not.toBeNull();
});

test('a day that begins while the form is open can be chosen', async () => {
  await openForm();
  const field = await screen.findByTestId(TEST_IDS.DATE_AND_TIME_PICKERS.DATE_PICKER_FIELD);
  const tomorrow = dayjs().add(1, 'day');
  jest.spyOn(Date, 'now').mockReturnValue(tomorrow.valueOf());
  fireEvent.click(field);
  const name = formatDate(tomorrow, 'spokenDate');
  expect(screen.getByRole('gridcell', { name }).ariaDisabled).not.toBe('true');
  jest.restoreAllMocks();
});

test('saving opens the optional section if only a hidden field in it is invalid', async () => {
  await openForm();
  const fill = async (id: string, value: string) =>
    fireEvent.change(await screen.findByTestId(id), { target: { value } });
  const toggle = () => fireEvent.click(screen.getByTestId(IDS.ADVANCED_TRANSACTION_INPUT));
  await fill(IDS.UNITS_FIELD, '1');
  await fill(IDS.PURCHASE_PRICE_FIELD, '5');
  toggle();
  await fill(IDS.TRADING_COSTS_FIELD, 'x');
  toggle();
  expect(screen.queryByTestId(IDS.TRADING_COSTS_FIELD)).toBeNull();
  fireEvent.click(screen.getByTestId(TEST_IDS.TRANSACTIONS.SAVE));
  expect(await screen.findByTestId(IDS.TRADING_COSTS_FIELD)).not.toBeNull();
});
