import { useAuth } from '@korvane/auth';
import type { TransactionCreateInput } from '@korvane/gql';
import {
  GET_DASHBOARDS,
  getDashboards,
  select,
  useRefreshPortfolios,
  useSelectedDashboard,
} from '@korvane/portfolio';
import { getGraphQlNativeErrorStatusCode, isAnswerMissing, useQueryClient } from '@korvane/query';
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
import { useBookOnce, useEditTransaction } from './use-book-once';
import { toChange, usePrepareDataForBackend } from './use-payload';

const { EVENTS } = Analytics;

type Entered = { values: TransactionFormValues; fields: TransactionFields };

/** Gives a function that saves the values and answers with the portfolio, unless that failed. */
export const useTransactionFormSubmit = (options: TransactionFormOptions) => {
  const { transaction, defaultCategory, portfolioUUID } = options;
  const { beforeSubmit, onStored, onSubmitSuccess, onSubmitFail } = options;
  const { t } = useTranslation();
  const auth = useAuth();
  const queryClient = useQueryClient();
  const getUUID = useDashboardUUID();
  const readAgain = useReadAgain();
  const prepare = usePrepareDataForBackend(options);
  const { book, startNext } = useBookOnce(defaultCategory);
  const update = useEditTransaction(defaultCategory);
  const showChange = useShowChange(options);
  /** What the server is known to hold of an entry that is changed. */
  const known = useRef<Partial<TransactionCreateInput>>(undefined);

  const change = async (id: number, payload: TransactionCreateInput, stored: Entered) => {
    const held = known.current ?? (await prepare(stored.values, stored.fields));
    const changed = toChange(payload, held);
    // If the answer gets lost, they may have arrived or not.
    known.current = omit(held, Object.keys(changed) as (keyof typeof changed)[]);
    return update(id, changed);
  };

  return async (
    { values, fields }: Entered,
    operation: SubmitOperation,
    /** With which the form of an entry was opened. */
    stored: Entered | undefined,
  ) => {
    let payload: TransactionCreateInput | undefined;
    let id: number | undefined;
    beforeSubmit?.();
    try {
      payload = await prepare(values, fields);
      id = await (transaction && stored ? change(transaction.id, payload, stored) : book(payload));
    } catch (error) {
      Logger.error(error);
      // Another window has deleted what this one still shows.
      const isGone = getGraphQlNativeErrorStatusCode(error) === 404;
      if (isGone || isAnswerMissing(error)) readAgain(getUUID(payload?.dashboard));
      // That the session has ended is said already.
      if (auth.isLoggedIn()) Toast.error(isGone ? { text: t('not_found:message') } : undefined);
      onSubmitFail?.(transaction ? undefined : error);
      return;
    }
    // From here on it is saved, whatever else may fail.
    onStored?.();
    await waitForFigures(showChange(payload));
    const isNext = operation === SubmitOperation.SAVE_AND_NEW;
    if (isNext) startNext();
    Toast.success({ text: t(`transactions:${transaction ? 'update' : 'add'}_success`) });
    Analytics.log(
      getEvent(Boolean(transaction), isNext),
      getTransactionEventParams(queryClient, id ?? -1),
    );
    // A session that ends meanwhile leads elsewhere.
    if (auth.isLoggedIn()) onSubmitSuccess?.(operation);
    Analytics.log(EVENTS.PORTFOLIO_CONNECTED, {
      connection_type: 'MANUAL',
      existing: Boolean(portfolioUUID),
      renewal: false,
    });
    return payload.dashboard;
  };
};

const getEvent = (isEdit: boolean, isNext: boolean) => {
  if (isEdit) return EVENTS.TRANSACTION_EDITED;
  return isNext ? EVENTS.TRANSACTION_CREATED_AND_ANOTHER_CLICKED : EVENTS.TRANSACTION_CREATED;
};

/** Gives a function that brings what is shown of the portfolio up to date, and shows it next. */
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
    // The first entry ends the sample.
    const hasSample = getDashboards(queryClient).some(({ is_sample }) => is_sample);
    await Promise.all([
      isNew && hasSample && queryClient.refetchQueries([GET_DASHBOARDS]),
      uuid && refreshPortfolios([uuid]),
    ]);
  };
};
