import { type InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { isAggregated } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { useDynamicEffect } from '@korvane/utils';
import { useRef } from 'react';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { type ChangeHandler, TransactionFormField, type TransactionFormValues } from './types';
import { useHeldUnits } from './use-held-units';

interface Options {
  isEdit: boolean;
  defaultCategory: InstrumentCategoryEnum;
  values: TransactionFormValues;
  onChange: ChangeHandler;
}

/**
 * Returns the props of the button that fills in all units of a position to be sold, as many as were
 * held on the chosen date.
 */
export const useUnitsActionProps = ({ isEdit, defaultCategory, values, onChange }: Options) => {
  const { t } = useTranslation();
  const uuid = useDashboardUUID()(values.dashboard);
  const { instrument, timestamp, type, units } = values;
  const hasUnits = !is.custom(defaultCategory) && !is.bond(defaultCategory);
  const isSale = !isEdit && hasUnits && type === TransactionType.SELLING;
  const held = useHeldUnits({
    uuid: isSale && uuid && !isAggregated(uuid) ? uuid : undefined,
    symbol: instrument?.symbol,
    timestamp,
  });
  /** The filled-in text and its date, until the user changes the text. */
  const filled = useRef<{ text: string; date?: number }>(undefined);
  const fill = () => {
    // Without a date, the units are filled in again as soon as they are known.
    filled.current = held ? { text: held, date: timestamp } : { text: '' };
    onChange(filled.current.text, TransactionFormField.UNITS);
  };

  // The filled-in units belong to one position only.
  useDynamicEffect(() => {
    if (filled.current?.text && filled.current.text === units) {
      onChange('', TransactionFormField.UNITS);
    }
    filled.current = undefined;
  }, [instrument?.symbol, uuid]);

  // Another date can have another number of units, which replaces the filled-in one. The sale itself
  // changes the number as well, but the form must keep what it saves.
  useDynamicEffect(() => {
    if (filled.current?.text !== units) filled.current = undefined;
    else if (filled.current.date !== timestamp) fill();
  }, [held, timestamp, units]);

  return held && { action: t('transactions:form_units_sell_all'), onAction: fill };
};
