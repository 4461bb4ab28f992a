import type { InstrumentCategoryEnum } from '@korvane/gql';
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { FormFields } from '../../../../controls/FormFields';
import { TEST_IDS } from '../../../../test-ids';
import { isTransactionEditLocked } from '../model/edit-lock';
import { SubmitOperation, type TransactionFormField } from '../model/types';
import type { TransactionFormModel } from '../model/use-transaction-form';
import { AboveKeyboard } from './AboveKeyboard';
import { FormFooter } from './FormFooter';
import { RowList } from './RowList';
import { useEnterOrder } from './use-enter-order';
import { useFocusAndScroll } from './use-focus-and-scroll';
import { OPTIONAL_FIELDS, useFormRows } from './use-form-rows';

type Props = {
  form: TransactionFormModel;
  category: InstrumentCategoryEnum;
  /** The ID of the transaction that is edited; absent for a new one. */
  id?: number;
  /** Whether the first missing field gets the focus when the form is mounted. */
  autoFocus: boolean;
  /** Whether the form's tab is the selected one. */
  isShown: boolean;
  suppressSaveAndNew?: boolean;
  onDeleteCompleted: () => Promise<void>;
  onTyped: () => void;
};

/** The text fields in their order on the screen. */
const TEXT_FIELDS: TransactionFormField[] = [
  'name',
  'destinationAddress',
  'nominalUnits',
  'units',
  'relativePrice',
  'price',
  'currentPrice',
];

/** A form with its fields, the total amount and the buttons that save or delete. */
export const TransactionFormView = ({
  form,
  category,
  id,
  autoFocus,
  isShown,
  suppressSaveAndNew,
  onDeleteCompleted,
  onTyped,
}: Props) => {
  const { amount, isSubmitting, values } = form.state;
  const [isOptionalOpen, setOptionalOpen] = useState(() =>
    isTransactionEditLocked(category, values.type),
  );
  const lastOperation = useRef<SubmitOperation>(SubmitOperation.SAVE);
  const submit = (operation: SubmitOperation) => {
    // Enter also works in a field that is disabled while the form is being saved.
    if (isSubmitting) return;
    lastOperation.current = operation;
    form.actions.handleSubmit(operation);
  };
  const inputs = useEnterOrder(
    [...TEXT_FIELDS, ...(isOptionalOpen ? OPTIONAL_FIELDS : [])].filter(
      form.fields.getFieldVisibility,
    ),
    // After "Save and new", Enter saves the next transaction in the same way.
    () => submit(lastOperation.current),
  );
  const rows = useFormRows({
    form,
    category,
    inputs,
    isOptionalOpen,
    toggleOptional: () => setOptionalOpen(!isOptionalOpen),
    onTyped,
  });
  const { list, revealFocused } = useFocusAndScroll({
    form,
    rows,
    inputs,
    isOptionalOpen,
    openOptional: () => setOptionalOpen(true),
    autoFocus,
    isShown,
  });

  return (
    <AboveKeyboard>
      {(isTyping) => (
        <FormFields>
          <View style={{ flex: 1 }} testID={TEST_IDS.TRANSACTIONS.FORM}>
            <RowList onResize={revealFocused} ref={list} rows={rows} />
          </View>
          <FormFooter
            amount={amount}
            category={category}
            id={id}
            isSubmitting={isSubmitting}
            isTyping={isTyping}
            onDeleteCompleted={onDeleteCompleted}
            onSubmit={submit}
            suppressSaveAndNew={suppressSaveAndNew}
          />
        </FormFields>
      )}
    </AboveKeyboard>
  );
};
