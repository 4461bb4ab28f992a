import { type InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { getIsPositionsBasedType, isSelectingAllowedWhileCreating } from '../../transaction-types';
import type { TransactionFormField, TransactionFormValues } from './types';

const { COUPON, RECEIVE, REWARD, SEND, STAKING } = TransactionType;
const TYPES_WITHOUT_COSTS: TransactionType[] = [RECEIVE, REWARD, STAKING];

/** What decides, beside the values, which fields a form has. */
interface FormSituation {
  category: InstrumentCategoryEnum;
  isEdit: boolean;
  /** On the tab for cash: the account is a new one. */
  isAddingNewCustom: boolean;
  transactionTypes: readonly TransactionType[];
  hasSinglePortfolio: boolean;
}

type Values = Pick<TransactionFormValues, 'dashboard' | 'type'>;

/** Which fields are shown. Those that aren't are never missed. */
export const getTransactionFields = ({ dashboard, type }: Values, situation: FormSituation) => {
  const { category, isEdit, transactionTypes, hasSinglePortfolio } = situation;
  const isCustom = is.custom(category);
  const isBond = is.bond(category);
  const isSelectingAllowed = isSelectingAllowedWhileCreating(type, transactionTypes, category);
  const isPositionsBased = getIsPositionsBasedType(type) || isSelectingAllowed;
  const isEnteredByName = isCustom && !isPositionsBased;
  const isAddingNewCustom = isSelectingAllowed && situation.isAddingNewCustom;
  const isNamed = isEnteredByName || isAddingNewCustom;
  const isInPercent = isBond && type !== COUPON;

  const visibility: Record<TransactionFormField, boolean> = {
    dashboard: !isEdit && Boolean(dashboard) && !hasSinglePortfolio,
    type: true,
    timestamp: true,
    description: true,
    currencies: true,
    name: isNamed,
    instrument: !isNamed,
    destinationAddress: type === SEND,
    units: !isCustom && !isBond,
    nominalUnits: isInPercent,
    relativePrice: isInPercent,
    price: !isInPercent,
    currentPrice: isEnteredByName && !is.cash(category),
    costs: !isCustom && !TYPES_WITHOUT_COSTS.includes(type),
    taxes: !isEnteredByName && type !== SEND,
  };
  return { visibility, isPositionsBased, isSelectingAllowed, isAddingNewCustom };
};

export type TransactionFields = ReturnType<typeof getTransactionFields>;
export type FieldVisibility = TransactionFields['visibility'];
