import { useAuth } from '@korvane/auth';
import type { TransactionCreateInput, TransactionFragment } from '@korvane/gql';
import {
  GET_DASHBOARDS,
  getDashboards,
  select,
  useRefreshPortfolios,
  useSelectedDashboard,
} from '@korvane/portfolio';
import { getGraphQlNativeErrorStatusCode, mayBeDone, useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Analytics, Logger, Toast } from '@korvane/utils';
import { omit } from 'es-toolkit/object';
import { useRef } from 'react';
import { useDispatch } from 'react-redux';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { useReadAgain } from '../../use-read-again';
import type { TransactionFields } from './field-visibility';
import { waitForFigures } from './short-waits';
import { getTransactionEventParams } from './transaction-events';
import { SubmitOperation, type TransactionFormOptions, type TransactionFormValues } from './types';
import { UnsureBooking, useBookOnce, useEditTransaction } from './use-book-once';
import { toChange, usePrepareDataForBackend } from './use-payload';

const { EVENTS } = Analytics;

type Entered = { values: TransactionFormValues; fields: TransactionFields };

/**
 * Returns the function `submit`, which saves what `read` returns. It resolves to the ID of the
 * portfolio, or to undefined after a failure. `useBookOnce` describes the others.
 */
export const useTransactionFormSubmit = (options: TransactionFormOptions) => {
  const { transaction, defaultCategory, portfolioUUID } = options;
  const { beforeSubmit, onStored, onSubmitSuccess, onSubmitFail } = options;
  const { t } = useTranslation();
  const auth = useAuth();
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  const readAgain = useReadAgain();
  const prepare = usePrepareDataForBackend(options);
  const { book, startNext, ...booking } = useBookOnce(options);
  const update = useEditTransaction(defaultCategory);
  const showChange = useShowChange(options);
  /** The stored values of the edited transaction, as far as they are certain. */
  const known = useRef<Partial<TransactionCreateInput>>(undefined);

  const change = async (
    { id, units }: TransactionFragment,
    payload: TransactionCreateInput,
    stored: Entered,
  ) => {
    const held = known.current ?? (await prepare(stored.values, stored.fields));
    const changed = toChange(payload, held);
    // The form asks for the whole amount of a coupon, which may be stored with several units.
    if ('price' in changed && payload.units !== units) changed.units = payload.units;
    // If the response is lost, it is unknown whether these values were stored.
    known.current = omit(held, Object.keys(changed) as (keyof typeof changed)[]);
    return update(id, changed);
  };

  const submit = async (
    read: () => Promise<Entered>,
    operation: SubmitOperation,
    /** The initial values of an edited transaction. */
    stored: Entered | undefined,
  ) => {
    let payload: TransactionCreateInput | undefined;
    let id: number | undefined;
    beforeSubmit?.();
    try {
      const { values, fields } = await read();
      payload = await prepare(values, fields);
      id = await (transaction && stored ? change(transaction, payload, stored) : book(payload));
    } catch (error) {
      Logger.error(error);
      // Another window or device has deleted the transaction.
      const isGone = getGraphQlNativeErrorStatusCode(error) === 404;
      const isUnsure = error instanceof UnsureBooking;
      if (isGone || isUnsure || mayBeDone(error)) readAgain(getUUID(payload?.dashboard));
      const text = (isGone && t('not_found:message')) || (isUnsure && t('transactions:add_unsure'));
      // The end of a session shows its own message.
      if (auth.isLoggedIn()) Toast.error(text ? { text } : undefined);
      onSubmitFail?.(transaction ? undefined : error);
      return;
    }
    // The transaction is stored. Errors from here on don't make it a failure.
    onStored?.();
    await waitForFigures(showChange(payload));
    const isNext = operation === SubmitOperation.SAVE_AND_NEW;
    if (isNext) startNext();
    Toast.success({ text: t(`transactions:${transaction ? 'update' : 'add'}_success`) });
    Analytics.log(
      getEvent(Boolean(transaction), isNext),
      getTransactionEventParams(queryClient, id ?? -1),
    );
    // If the session ended in the meantime, the application shows the login.
    if (auth.isLoggedIn()) onSubmitSuccess?.(operation);
    Analytics.log(EVENTS.PORTFOLIO_CONNECTED, {
      connection_type: 'MANUAL',
      existing: Boolean(portfolioUUID),
      renewal: false,
    });
    return payload.dashboard;
  };
  return { submit, ...booking };
};

const getEvent = (isEdit: boolean, isNext: boolean) => {
  if (isEdit) return EVENTS.TRANSACTION_EDITED;
  return isNext ? EVENTS.TRANSACTION_CREATED_AND_ANOTHER_CLICKED : EVENTS.TRANSACTION_CREATED;
};

/** Returns a function that refetches the figures of the portfolio and selects it. */
const useShowChange = ({ transaction }: TransactionFormOptions) => {
  const queryClient = useQueryClient();
  const dispatch = useDispatch();
  const selected = useSelectedDashboard();
  const getUUID = useDashboardUUID();
  const refreshPortfolios = useRefreshPortfolios();
  return async ({ dashboard }: TransactionCreateInput) => {
    const uuid = getUUID(dashboard);
    const isNew = !transaction;
    if (isNew && uuid && uuid !== selected) dispatch(select(uuid));
    // The first transaction replaces the sample portfolio.
    const hasSample = getDashboards(queryClient).some(({ is_sample }) => is_sample);
    await Promise.all([
      isNew && hasSample && queryClient.refetchQueries([GET_DASHBOARDS]),
      uuid && refreshPortfolios([uuid]),
    ]);
  };
};
