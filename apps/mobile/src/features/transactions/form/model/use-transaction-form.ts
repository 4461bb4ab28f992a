import { is } from '@korvane/instruments';
import { useDashboardsWithoutAggregated } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useUserCurrencySelector } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { Logger, useForm, useOneAtATime, VALIDATE_NUMBER_LIMIT } from '@korvane/utils';
import { mapValues, omit } from 'es-toolkit/object';
import { useReducer, useRef, useState } from 'react';
import { getAvailableTransactionTypes } from '../../../../components/transactions/form-categories';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { getTransactionFields } from './field-visibility';
import { useTransactionFormContext } from './form-context';
import {
  type ChangeHandler,
  type SetValue,
  SubmitOperation,
  type TransactionFormActions,
  TransactionFormField,
  type TransactionFormFields,
  type TransactionFormOptions,
  type TransactionFormState,
  type TransactionFormValues,
} from './types';
import { useAmount } from './use-amount';
import { useEntryDate } from './use-entry-date';
import { useTransactionFieldProps } from './use-field-props';
import { useFieldRules } from './use-field-rules';
import { useAccountCurrencies, useIsSold } from './use-held-positions';
import { getEmptyValues, useTransactionFormInitialValues } from './use-initial-values';
import { usePortfolioCategories } from './use-portfolio-categories';
import { useEarlyList } from './use-stored-entries';
import { useTransactionFormSubmit } from './use-transaction-form-submit';
import { findFaults } from './validation';

export interface TransactionFormModel {
  state: TransactionFormState;
  actions: TransactionFormActions;
  fields: TransactionFormFields;
}

/** The state of one form: its values, the rules between them, and how they are saved. */
export const useTransactionForm = (options: TransactionFormOptions): TransactionFormModel => {
  const { transaction, portfolioUUID, defaultCategory } = options;
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const currency = useUserCurrencySelector();
  const { isDeleting } = useTransactionFormContext();
  const isEdit = Boolean(transaction);
  const [isAddingNewCustom, setIsAddingNewCustom] = useState(
    !isEdit && Boolean(options.draft?.name),
  );
  const opened = useTransactionFormInitialValues(options);
  const [stored] = useState(isEdit ? opened : undefined);

  const transactionTypes = getAvailableTransactionTypes(
    defaultCategory,
    usePortfolioCategories(portfolioUUID),
    transaction?.transaction_type,
  );
  const situation = {
    category: defaultCategory,
    stored,
    isSold: useIsSold(portfolioUUID, transaction?.instrument?.symbol),
    isAddingNewCustom,
    transactionTypes,
    portfolios: useDashboardsWithoutAggregated().map(({ id }) => id),
  };
  const getFields = (values: TransactionFormValues) => getTransactionFields(values, situation);
  const withFields = (values: TransactionFormValues) => ({ values, fields: getFields(values) });
  const getFaults = (values: TransactionFormValues) =>
    findFaults(values, getFields(values), defaultCategory);

  const [isChanged, setIsChanged] = useState(Boolean(options.draft));
  /** Whether the last request has what the user has entered. */
  const isRequested = useRef(false);
  const noteChange = () => {
    setIsChanged(true);
    isRequested.current = false;
  };
  const { submit, getRequests, listEarlier } = useTransactionFormSubmit({
    ...options,
    async onRequest() {
      isRequested.current = true;
      await options.onRequest?.();
    },
  });
  const getUUID = useDashboardUUID();
  const getAccountCurrencies = useAccountCurrencies(portfolioUUID);
  /** How the current submission ends. */
  const operation = useRef<SubmitOperation>(SubmitOperation.SAVE);
  const alone = useOneAtATime();
  const date = useEntryDate(isEdit || Boolean(options.draft?.timestamp));

  const form = useForm({
    initialValues: { ...opened, ...options.draft },
    rules: getFaults,
    isValidatedOnChange: false,
    onSubmit: (entered: TransactionFormValues) =>
      submit(
        async () => withFields(await rules.withLatestPrice(date.withLatestDate(entered))),
        operation.current,
        stored && withFields(stored),
      ),
  });
  const values = date.withDate(form.values);
  // A transaction can't be edited while it is being deleted.
  const isSubmitting = form.isSubmitting || isDeleting;
  const setValue: SetValue = (path, value) => {
    const [field, key] = path.split('.') as [TransactionFormField, string?];
    const whole = key ? { ...Object(form.getValues()[field]), [key]: value } : value;
    form.setFieldValue(field, whole as never);
  };

  /** How many transactions were entered before this one. */
  const [entry, countEntry] = useReducer((count: number) => count + 1, 0);
  const rules = useFieldRules(values, setValue, { ...options, entry }, opened.dashboard);
  useEarlyList({
    uuid: (!isEdit && (getUUID(values.dashboard) ?? portfolioUUID)) || undefined,
    isin: values.instrument?.symbol,
    list: listEarlier,
  });
  const onChange: ChangeHandler = (value, field) => {
    noteChange();
    if (field === TransactionFormField.TIMESTAMP) date.setIsChosen(true);
    rules.onChange(value, field);
  };

  const startNext = (dashboard: number) => {
    // The saved position can be sold in the next transaction. Skipped queries aren't active.
    queryClient
      .refetchQueries('active', ({ queryName }) => queryName === 'getDashboardForInstrumentSelect')
      .catch(Logger.error);
    const { instrument, type } = values;
    const empty = getEmptyValues(currency, defaultCategory, type);
    // A bond's amounts stay in the currency of the bond.
    const currencies = is.bond(defaultCategory)
      ? values.currencies
      : { ...empty.currencies, ...getAccountCurrencies(instrument) };
    form.resetForm({ ...empty, currencies, dashboard, instrument });
    date.setIsChosen(false);
    setIsChanged(false);
    countEntry();
  };

  const handleSubmit = (chosen: SubmitOperation) =>
    alone(async () => {
      operation.current = chosen;
      const dashboard = await form.submitForm();
      if (dashboard && chosen === SubmitOperation.SAVE_AND_NEW) startNext(dashboard);
    });

  const { visibility, isPositionsBased, isSelectingAllowed } = getFields(values);
  // Missing values are shown only after the first attempt to save.
  const errors = mapValues(form.submitCount ? getFaults(values) : {}, (key) =>
    t(key, { count: VALIDATE_NUMBER_LIMIT }),
  );
  const getFieldProps = useTransactionFieldProps({
    disabled: isSubmitting,
    defaultCategory,
    values,
    errors,
    isEdit,
    onChange,
  });
  return {
    state: {
      amount: useAmount(values),
      errors,
      values,
      isEdit,
      isChanged,
      isValid: Object.keys(errors).length === 0,
      isCustom: is.custom(defaultCategory),
      isSubmitting,
      submitCount: form.submitCount,
      transactionTypes,
      isPositionsBased,
      isAddingNewCustom,
      isSelectingCustomAllowed: isSelectingAllowed,
    },
    actions: {
      getEntered: () =>
        omit(values, [
          ...(date.isChosen ? [] : (['timestamp'] as const)),
          ...(rules.isProposed() ? (['price'] as const) : []),
        ]),
      getRequests,
      isRequested: () => isRequested.current,
      handleSubmit,
      onChange,
      onCurrencyChange(code, field) {
        noteChange();
        setValue(`currencies.${field}`, code);
      },
      setIsAddingNewCustom,
    },
    fields: { getFieldProps, getFieldVisibility: (field) => visibility[field] },
  };
};
