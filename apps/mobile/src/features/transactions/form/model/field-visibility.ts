import { type InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import {
  getIsPositionsBasedType,
  isSelectingAllowedWhileCreating,
} from '../../../../components/transactions/transaction-types';
import type { TransactionFormField, TransactionFormValues } from './types';

const { COUPON, RECEIVE, REWARD, SEND, STAKING } = TransactionType;
const TYPES_WITHOUT_COSTS: TransactionType[] = [RECEIVE, REWARD, STAKING];

/** What decides, beside the values, which fields a form has. */
interface FormSituation {
  category: InstrumentCategoryEnum;
  /** What the entry held that is changed now. */
  stored?: TransactionFormValues;
  /** On the tab for cash: the account is a new one. */
  isAddingNewCustom: boolean;
  transactionTypes: readonly TransactionType[];
  hasSinglePortfolio: boolean;
}

/** Which fields are shown, and of which an entry that is changed keeps what it held. */
export const getTransactionFields = (values: TransactionFormValues, situation: FormSituation) => {
  const { stored } = situation;
  const fields = getShownFields(values, situation);
  const kept = stored
    ? getKeptFields(
        { values, visibility: fields.visibility },
        { values: stored, visibility: getShownFields(stored, situation).visibility },
      )
    : [];
  return { ...fields, kept };
};

const getShownFields = ({ dashboard, type }: TransactionFormValues, situation: FormSituation) => {
  const { category, stored, transactionTypes, hasSinglePortfolio } = situation;
  const isCustom = is.custom(category);
  const isBond = is.bond(category);
  const isSelectingAllowed = isSelectingAllowedWhileCreating(type, transactionTypes, category);
  const isPositionsBased = getIsPositionsBasedType(type) || isSelectingAllowed;
  const isEnteredByName = isCustom && !isPositionsBased;
  const isAddingNewCustom = isSelectingAllowed && situation.isAddingNewCustom;
  const isNamed = isEnteredByName || isAddingNewCustom;
  const isInPercent = isBond && type !== COUPON;

  const visibility: FieldVisibility = {
    dashboard: !stored && Boolean(dashboard) && !hasSinglePortfolio,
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
export type FieldVisibility = Record<TransactionFormField, boolean>;

/** Only these are sent as they stand in the form; the others follow from them. */
const DETAILS = ['units', 'costs', 'taxes', 'currentPrice', 'destinationAddress'] as const;
export type Detail = (typeof DETAILS)[number];

type Form = { values: TransactionFormValues; visibility: FieldVisibility };

/**
 * What the form has never shown stays as it is. What it did show until the type changed goes with the
 * former type.
 */
const getKeptFields = (now: Form, before: Form): Detail[] =>
  DETAILS.filter((field) => {
    if (field === 'currentPrice' && isProposal(now.values, before.values)) return true;
    return !isAsked(field, now.visibility) && !isAsked(field, before.visibility);
  });

/** A bond's units are asked for as a nominal amount. */
export const isAsked = (field: TransactionFormField, visibility: FieldVisibility) =>
  visibility[field] || (field === 'units' && visibility.nominalUnits);

/** An asset's present value is shown with each of its entries, and needn't have been entered. */
const isProposal = (now: TransactionFormValues, before: TransactionFormValues) =>
  now.currentPrice !== '' &&
  now.currentPrice === before.currentPrice &&
  now.currencies.currentPrice === before.currencies.currentPrice;
