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
  /** The filled-in text, until the user changes it. Empty while the units are loaded again. */
  const filled = useRef<string>(undefined);
  const fill = (text = '') => {
    filled.current = text;
    onChange(text, TransactionFormField.UNITS);
  };

  // The filled-in units belong to one position only.
  useDynamicEffect(() => {
    if (filled.current && filled.current === units) fill();
    filled.current = undefined;
  }, [instrument?.symbol, uuid]);

  // They follow the date.
  useDynamicEffect(() => {
    if (filled.current === units) fill(held);
    else filled.current = undefined;
  }, [held]);

  return held && { action: t('transactions:form_units_sell_all'), onAction: () => fill(held) };
};
