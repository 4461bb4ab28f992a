/*
 * Drives the real form hook without its screens and simulates bad connections for the tests.
 * `openForm` renders the hook inside the app's providers and returns helpers that act on its
 * latest render. `book` and `readTransactions` bypass the form to prepare and check stored data.
 * `loseAnswer` and `handleLate` replace the global `fetch` with Jest spies, so a test that uses
 * them must restore its mocks afterwards.
 */
import {
  CREATE_TRANSACTION,
  GET_DASHBOARD_TRANSACTIONS,
  getDashboards,
  prefetchDashboards,
} from '@korvane/portfolio';
import { askSandbox } from '@korvane/testing/sandbox';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Providers, queryClient, signIn } from '../../../../testing/application';
import { TransactionFormProvider, useTransactionFormContext } from './form-context';
import { SubmitOperation, type TransactionFormField, type TransactionFormOptions } from './types';
import { useTransactionForm } from './use-transaction-form';

export const APPLE = { symbol: 'US0378331005', category: 'stock' as const, short_name: 'Apple' };

/** Signs in and returns the portfolios. */
export const openPortfolios = async (email: string) => {
  await signIn(email);
  await prefetchDashboards(queryClient);
  return getDashboards(queryClient);
};

type Options = Partial<TransactionFormOptions>;

const useForm = (options: Options) => {
  const { currentUUID: portfolioUUID, setCurrentUUID } = useTransactionFormContext();
  // `portfolioUUID` comes after the options, so the context decides. That is how `choosePortfolio`
  // reaches an open form.
  const form = useTransactionForm({ defaultCategory: 'stock', ...options, portfolioUUID });
  return { ...form, setCurrentUUID };
};

export const openForm = (portfolioUUID: string | null, options: Options = {}) => {
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Providers>
      <TransactionFormProvider portfolioUUID={portfolioUUID}>{children}</TransactionFormProvider>
    </Providers>
  );
  // The hook replaces `result.current` with each render. The helpers below read it when they are
  // called; a copy kept by a test would go stale.
  const { result, unmount } = renderHook(() => useForm(options), { wrapper });
  return {
    unmount,
    /** Presses the button beside a field. */
    pressAction: (field: TransactionFormField) =>
      act(async () => result.current.fields.getFieldProps(field).onAction?.()),
    hasAction: (field: TransactionFormField) =>
      Boolean(result.current.fields.getFieldProps(field).action),
    isShown: (field: TransactionFormField) => result.current.fields.getFieldVisibility(field),
    getState: () => result.current.state,
    getValues: () => result.current.state.values,
    getEntered: () => result.current.actions.getEntered(),
    enter: (values: Record<string, unknown>) =>
      act(async () => {
        // All values are entered within one `act`, without waiting for a render in between. Use
        // separate calls when a change depends on the effect of an earlier one.
        for (const [field, value] of Object.entries(values)) {
          result.current.actions.onChange(value, field);
        }
      }),
    choosePortfolio: (uuid: string) => act(async () => result.current.setCurrentUUID(uuid)),
    chooseCurrency: (currency: string, field: string) =>
      act(async () => result.current.actions.onCurrencyChange(currency, field)),
    save: (operation: SubmitOperation = SubmitOperation.SAVE, taps = 1) =>
      act(async () => {
        // Taken once, so that several taps use the handler of the same render, like quick taps
        // before the button is disabled. They start together, and `save` ends when all have
        // finished.
        const { handleSubmit } = result.current.actions;
        await Promise.all(Array.from({ length: taps }, () => handleSubmit(operation)));
      }),
  };
};

export const readTransactions = async (uuid: string, isin?: string) => {
  const { data } = await queryClient.query(GET_DASHBOARD_TRANSACTIONS, {
    variables: { uuid, isin__in: isin ? [isin] : undefined },
    fetchPolicy: 'network-only',
  });
  // A response without data gives an empty list, which looks the same as a portfolio without
  // transactions.
  return data?.transactions?.results ?? [];
};

/** Waits until the form has listed the portfolio's transactions of Apple. */
export const waitForList = (uuid: string) =>
  waitFor(() => {
    const variables = { uuid, isin__in: [APPLE.symbol] };
    const list = queryClient.readQuery({ query: GET_DASHBOARD_TRANSACTIONS, variables });
    expect(list?.transactions).toBeDefined();
  });

/** Drops the first response to an operation after the server has handled the request. */
export const loseAnswer = (operation: string) => {
  let isLost = false;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // The request is completed before the error is thrown, so a change is stored although the form
    // sees a failure.
    const answer = (await askSandbox(String(address), options)) as unknown as Response;
    // The quotes make the whole operation name match, not just part of a longer one. After one
    // loss every answer passes.
    if (isLost || !String(options?.body).includes(`"${operation}"`)) return answer;
    isLost = true;
    throw new TypeError('Network request failed');
  });
};

/**
 * Breaks the connection while the server gets the first request for a transaction. Returns a
 * function that lets the server handle it.
 */
export const handleLate = () => {
  // Kept before the spy is installed; calling `globalThis.fetch` inside it would call the spy
  // again.
  const ask = globalThis.fetch;
  let handle: (() => Promise<unknown>) | undefined;
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, options) => {
    // `handle` also marks that a request is being held back, so a repeated attempt goes through
    // normally.
    if (handle || !String(options?.body).includes('"createTransaction"')) {
      return ask(address, options);
    }
    // The form may have aborted its request by the time this runs. Without removing the signal,
    // the late request would be cancelled too.
    handle = () => ask(address, { ...options, signal: undefined });
    throw new TypeError('Network request failed');
  });
  return () => handle?.();
};

/** Stores a transaction without using the form. */
export const book = async (payload: Record<string, unknown>, options: object = {}) => {
  // The payload comes last, so a test can override the default currency and date.
  const entry = { price_currency: 'EUR', timestamp: '2024-05-03T12:30:00.000Z', ...payload };
  const { data } = await queryClient.mutate(CREATE_TRANSACTION, {
    ...options,
    variables: { payload: entry } as never,
  });
  return data?.transaction?.id ?? 0;
};
