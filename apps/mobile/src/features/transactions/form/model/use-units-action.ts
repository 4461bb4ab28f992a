import { TransactionType } from '@korvane/gql';
import {
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  getNonNullishPositions,
  isAggregated,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast, useDynamicEffect } from '@korvane/utils';
import { useRef } from 'react';
import { useDashboardUUID } from '../../../../components/transactions/use-dashboard-uuid';
import { toHoldingText } from './decimals';
import { type ChangeHandler, TransactionFormField, type TransactionFormValues } from './types';

interface Options {
  isEdit: boolean;
  values: TransactionFormValues;
  onChange: ChangeHandler;
}

/** Returns the props of the button that fills in all units of a position to be sold. */
export const useUnitsActionProps = ({ isEdit, values, onChange }: Options) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const uuid = useDashboardUUID()(values.dashboard);
  const { instrument, type, units } = values;
  /** The filled-in text, and how often the instrument or portfolio has changed since. */
  const proposal = useRef({ text: '', round: 0 });

  // The filled-in units belong to one position only.
  useDynamicEffect(() => {
    const { text, round } = proposal.current;
    if (text && text === units) onChange('', TransactionFormField.UNITS);
    proposal.current = { text: '', round: round + 1 };
  }, [instrument?.symbol, uuid]);

  if (isEdit || !uuid || isAggregated(uuid) || !instrument || type !== TransactionType.SELLING) {
    return;
  }
  return {
    action: t('transactions:form_units_sell_all'),
    async onAction() {
      const { round } = proposal.current;
      try {
        const { data } = await queryClient.query(GET_DASHBOARD_FOR_INSTRUMENT_SELECT, {
          variables: { uuid },
          fetchPolicy: 'cache-first',
        });
        const position = getNonNullishPositions(data).find(
          (held) => held.instrument?.symbol === instrument.symbol,
        );
        if (!position || round !== proposal.current.round) return;
        const text = toHoldingText(position.units);
        proposal.current = { text, round };
        onChange(text, TransactionFormField.UNITS);
      } catch (error) {
        Logger.error(error);
        Toast.error();
      }
    },
  };
};
