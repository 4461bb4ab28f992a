import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useDynamicEffect, useMountEffect, usePrevious } from '@korvane/utils';
import { useIsFocused } from '@react-navigation/native';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { TEST_IDS } from '../../../../test-ids';
import { FormFields } from '../../../../ui-kit/FormFields';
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
import { type FormRow, OPTIONAL_KEY, useFormRows } from './use-form-rows';

export type TransactionFormViewHandle = { scrollToTop(): void };

type Props = TransactionFormState &
  Pick<TransactionFormActions, 'onCurrencyChange' | 'setIsAddingNewCustom'> &
  TransactionFormFields & {
    category: InstrumentCategoryEnum;
    /** The entry that is changed. */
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
  const { category, errors, getFieldVisibility, isSubmitting, submitCount, values } = form;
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
  const { focus, getEnterProps, getFocused } = useEnterOrder(
    [...TEXT_FIELDS, ...(isOptionalOpen ? OPTIONAL_TEXT_FIELDS : [])].filter(getFieldVisibility),
    // Whoever makes several entries in a row saves each like the one before.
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

  /** Answers whether somebody is in a field. */
  const revealFocused = () => {
    const focused = getFocused();
    if (focused) list.current?.reveal(focused);
    return Boolean(focused);
  };
  const hasFault = ({ key }: Pick<FormRow, 'key'>) => Boolean(errors[key as TransactionFormField]);
  const wasOptionalOpen = usePrevious(isOptionalOpen);
  useDynamicEffect(() => {
    const place = rows.findIndex(({ key }) => key === OPTIONAL_KEY);
    const optional = rows.slice(place + 1);
    // A row that comes or goes moves the others, but not what somebody is typing into.
    if (isOptionalOpen === wasOptionalOpen && revealFocused()) return;
    if (isOptionalOpen) list.current?.scrollTo((optional.find(hasFault) ?? optional[0])?.key);
  }, [isOptionalOpen, rows.length]);

  // An attempt to save has ended.
  useDynamicEffect(() => {
    if (isSubmitting) return;
    const fault = rows.find(hasFault);
    list.current?.scrollTo(fault?.key);
    // Nobody can mend what they don't see.
    if (!fault && OPTIONAL_TEXT_FIELDS.some((key) => hasFault({ key }))) setOptionalOpen(true);
    if (!hasBegunAnew.current) return;
    hasBegunAnew.current = false;
    focusStart(() => true);
    revealFocused();
  }, [isSubmitting, submitCount]);

  return (
    <AboveKeyboard>
      {(isTyping) => (
        <FormFields>
          <View style={{ flex: 1 }} testID={TEST_IDS.TRANSACTIONS.FORM}>
            <RowList onResize={revealFocused} ref={list} rows={rows} />
          </View>
          <FormFooter {...form} isTyping={isTyping} onSubmit={submit} />
        </FormFields>
      )}
    </AboveKeyboard>
  );
};
