import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import type { TransactionFormField } from '../model/types';
import type { TransactionFormModel } from '../model/use-transaction-form';
import type { RowListHandle } from './RowList';
import type { EnterOrder } from './use-enter-order';
import { type FormRow, OPTIONAL_FIELDS, OPTIONAL_KEY } from './use-form-rows';

interface Options {
  form: TransactionFormModel;
  rows: readonly FormRow[];
  inputs: Pick<EnterOrder, 'focus' | 'getFocused'>;
  isOptionalOpen: boolean;
  openOptional: () => void;
  /** Whether the first missing field gets the focus when the form is mounted. */
  autoFocus: boolean;
  /** Whether the form's tab is the selected one. */
  isShown: boolean;
}

/** The fields that can get the focus without a tap, in this order. */
const START_FIELDS = ['instrument', 'name', 'nominalUnits', 'units', 'price'] as const;

/** Decides after each change of the form which field gets the focus and where the list scrolls to. */
export const useFocusAndScroll = ({
  form: { state, fields },
  rows,
  inputs,
  isOptionalOpen,
  openOptional,
  autoFocus,
  isShown,
}: Options) => {
  const { errors, isSubmitting, submitCount, values } = state;
  const isScreenFocused = useIsFocused();
  const list = useRef<RowListHandle>(null);
  const current = {
    isOptionalOpen,
    isScreenFocused,
    isSubmitting,
    rowCount: rows.length,
    submitCount,
  };
  const previous = useRef<typeof current>(undefined);

  const focusFirstMissing = () =>
    inputs.focus(START_FIELDS.find((field) => fields.getFieldVisibility(field) && !values[field]));
  const revealFocused = () => {
    const focused = inputs.getFocused();
    if (focused) list.current?.reveal(focused);
  };
  const hasError = (key: string) => Boolean(errors[key as TransactionFormField]);
  const findError = (among: readonly FormRow[]) => among.find(({ key }) => hasError(key));

  const startNextEntry = () => {
    list.current?.scrollTo(rows[0]?.key);
    focusFirstMissing();
    revealFocused();
  };
  const showError = () => {
    const row = findError(rows);
    if (row) list.current?.scrollTo(row.key);
    else if (OPTIONAL_FIELDS.some(hasError)) openOptional();
  };
  const showOptional = () => {
    const optional = rows.slice(rows.findIndex(({ key }) => key === OPTIONAL_KEY) + 1);
    list.current?.scrollTo((findError(optional) ?? optional[0])?.key);
  };

  useEffect(() => {
    const before = previous.current;
    previous.current = current;
    if (!before) {
      if (autoFocus) focusFirstMissing();
    } else if (isScreenFocused && !before.isScreenFocused) {
      // The user comes back from the search for an instrument.
      if (isShown) focusFirstMissing();
    } else if (submitCount < before.submitCount) startNextEntry();
    else if (!isSubmitting && (before.isSubmitting || submitCount > before.submitCount)) {
      showError();
    } else if (isOptionalOpen !== before.isOptionalOpen) {
      if (isOptionalOpen) showOptional();
    } else if (rows.length !== before.rowCount) revealFocused();
  });

  return { list, revealFocused };
};
