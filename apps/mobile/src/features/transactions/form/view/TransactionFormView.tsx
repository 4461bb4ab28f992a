import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useDynamicEffect, useMountEffect } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../../../../test-ids';
import { isTransactionEditLocked } from '../model/edit-lock';
import {
  SubmitOperation,
  type TransactionFormActions,
  type TransactionFormField,
  type TransactionFormFields,
  type TransactionFormState,
} from '../model/types';
import { AboveKeyboard } from './AboveKeyboard';
import { FormFooter } from './FormFooter';
import { RowList, type RowListHandle } from './RowList';
import { useEnterOrder } from './use-enter-order';
import { OPTIONAL_KEY, useFormRows } from './use-form-rows';

export type TransactionFormViewHandle = { scrollToTop(): void };

type Props = TransactionFormState &
  Pick<TransactionFormActions, 'onCurrencyChange' | 'setIsAddingNewCustom'> &
  TransactionFormFields & {
    category: InstrumentCategoryEnum;
    /** Of the entry that is changed. */
    id?: number;
    /** The screen begins with this form, and the cursor waits where the first thing is missing. */
    autoFocus: boolean;
    /** Its tab is the one that is shown. */
    isShown: boolean;
    suppressSaveAndNew?: boolean;
    onSubmit: (operation: SubmitOperation) => void;
    onDeleteCompleted: () => Promise<void>;
    onTyped: () => void;
    ref?: Ref<TransactionFormViewHandle>;
  };

/** What is typed, from the top of the form to its end. */
const TEXT_FIELDS: TransactionFormField[] = [
  'name',
  'destinationAddress',
  'nominalUnits',
  'units',
  'relativePrice',
  'price',
  'currentPrice',
];
const OPTIONAL_TEXT_FIELDS: TransactionFormField[] = ['costs', 'taxes', 'description'];
/** Where an entry begins once it is known what it is about. */
const START_FIELDS = ['name', 'nominalUnits', 'units', 'price'] as const;

/** One form: its fields, what they come to, and what can be done with them. */
export const TransactionFormView = ({ autoFocus, isShown, onSubmit, ref, ...form }: Props) => {
  const { category, errors, getFieldVisibility, isSubmitting, isValidating, values } = form;
  const [isOptionalOpen, setOptionalOpen] = useState(() =>
    isTransactionEditLocked(category, values.type),
  );
  const list = useRef<RowListHandle>(null);
  const security = useRef<{ focus(): void }>(null);
  const hasBegunAnew = useRef(false);
  const lastOperation = useRef<SubmitOperation>(SubmitOperation.SAVE);

  const submit = (operation: SubmitOperation) => {
    // Enter works in a field that can't be changed at the moment, too.
    if (isSubmitting) return;
    lastOperation.current = operation;
    onSubmit(operation);
  };
  const { focus, getEnterProps } = useEnterOrder(
    [...TEXT_FIELDS, ...(isOptionalOpen ? OPTIONAL_TEXT_FIELDS : [])].filter(getFieldVisibility),
    // Of several entries in a row, each is saved like the one before.
    () => submit(lastOperation.current),
  );
  const rows = useFormRows({
    ...form,
    getEnterProps,
    isOptionalOpen,
    securityRef: security as never,
    toggleOptional: () => setOptionalOpen(!isOptionalOpen),
  });
  const [first] = rows;

  const focusStart = (isMissing: (field: (typeof START_FIELDS)[number]) => boolean) =>
    focus(START_FIELDS.find((field) => getFieldVisibility(field) && isMissing(field)));
  const focusWhatIsMissing = () => {
    if (getFieldVisibility('instrument') && !values.instrument) security.current?.focus();
    else focusStart((field) => !values[field]);
  };

  useImperativeHandle(ref, () => ({
    scrollToTop() {
      list.current?.scrollTo(first?.key);
      hasBegunAnew.current = true;
    },
  }));

  useMountEffect(() => {
    if (autoFocus) focusWhatIsMissing();
  });
  // Back from the search for an instrument.
  const isFocused = useIsFocused();
  useDynamicEffect(() => {
    if (isFocused && isShown) focusWhatIsMissing();
  }, [isFocused]);

  useDynamicEffect(() => {
    const place = rows.findIndex(({ key }) => key === OPTIONAL_KEY);
    if (isOptionalOpen) list.current?.scrollTo(rows[place + 1]?.key);
  }, [isOptionalOpen, rows.length]);

  // An attempt to save has ended.
  useDynamicEffect(() => {
    if (isSubmitting || isValidating) return;
    list.current?.scrollTo(rows.find(({ key }) => errors[key as TransactionFormField])?.key);
    if (hasBegunAnew.current) focusStart(() => true);
    hasBegunAnew.current = false;
  }, [isSubmitting]);

  return (
    <AboveKeyboard>
      {(isTyping) => (
        <>
          <View style={{ flex: 1 }} testID={TEST_IDS.TRANSACTIONS.FORM}>
            <RowList ref={list} rows={rows} />
          </View>
          <FormFooter {...form} isTyping={isTyping} onSubmit={submit} />
        </>
      )}
    </AboveKeyboard>
  );
};
