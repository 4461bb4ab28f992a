import { TransactionType } from '@korvane/gql';
import {
  GET_DASHBOARD_FOR_INSTRUMENT_SELECT,
  getNonNullishPositions,
  isAggregated,
} from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Logger, Toast } from '@korvane/utils';
import { toDecimalText } from './decimals';
import { type ChangeHandler, TransactionFormField, type TransactionFormValues } from './types';
import { useDashboardUUID } from './use-dashboard-uuid';

interface Options {
  isEdit: boolean;
  values: TransactionFormValues;
  onChange: ChangeHandler;
}

/** Who sells can take all units that the portfolio holds. */
export const useUnitsActionProps = ({ isEdit, values, onChange }: Options) => {
  const { t } = useTranslation();
  const queryClient = useQueryClient();
  const uuid = useDashboardUUID()(values.dashboard);
  const { instrument, type } = values;
  if (isEdit || !uuid || isAggregated(uuid) || !instrument || type !== TransactionType.SELLING) {
    return;
  }
  return {
    action: t('transactions:form_units_sell_all'),
    async onAction() {
      try {
        const { data } = await queryClient.query(GET_DASHBOARD_FOR_INSTRUMENT_SELECT, {
          variables: { uuid },
          fetchPolicy: 'cache-first',
        });
        const position = getNonNullishPositions(data).find(
          (held) => held.instrument?.symbol === instrument.symbol,
        );
        if (position) onChange(toDecimalText(position.units), TransactionFormField.UNITS);
      } catch (error) {
        Logger.error(error);
        Toast.error();
      }
    },
  };
};
