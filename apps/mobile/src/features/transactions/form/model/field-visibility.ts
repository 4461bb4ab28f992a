import { type InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { includes } from '@korvane/utils';
import {
  getIsPositionsBasedType,
  isSelectingAllowedWhileCreating,
} from '../../../../components/transactions/transaction-types';
import type { TransactionFormField, TransactionFormValues } from './types';

const { COUPON, RECEIVE, REWARD, SEND, STAKING } = TransactionType;
const TYPES_WITHOUT_COSTS: TransactionType[] = [RECEIVE, REWARD, STAKING];

/** What determines the visible fields, besides the values. */
interface FormSituation {
  category: InstrumentCategoryEnum;
  /** The stored values of the transaction that is edited. */
  stored?: TransactionFormValues;
  /** Whether the asset of the transaction was sold completely, so that it has no current value. */
  isSold?: boolean;
  /** Whether a new account is entered on the tab for cash. */
  isAddingNewCustom: boolean;
  transactionTypes: readonly TransactionType[];
  /** The IDs of all portfolios. */
  portfolios: readonly number[];
}

/** Returns which fields are visible, and which stored values an edit keeps. */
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
  const { category, stored, transactionTypes, portfolios } = situation;
  const isCustom = is.custom(category);
  const isBond = is.bond(category);
  const isSelectingAllowed = isSelectingAllowedWhileCreating(type, transactionTypes, category);
  const isPositionsBased = getIsPositionsBasedType(type) || isSelectingAllowed;
  const isEnteredByName = isCustom && !isPositionsBased;
  const isAddingNewCustom = isSelectingAllowed && situation.isAddingNewCustom;
  const isNamed = isEnteredByName || isAddingNewCustom;
  const isInPercent = isBond && type !== COUPON;

  const visibility: FieldVisibility = {
    dashboard: !stored && Boolean(dashboard) && portfolios.some((id) => id !== dashboard),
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
    currentPrice: isEnteredByName && !is.cash(category) && !situation.isSold,
    costs: !isCustom && !TYPES_WITHOUT_COSTS.includes(type),
    taxes: !isEnteredByName && type !== SEND,
  };
  return {
    visibility,
    // Another device may have deleted it.
    isPortfolioGone: !includes(portfolios, dashboard),
    isPositionsBased,
    isSelectingAllowed,
    isAddingNewCustom,
  };
};

export type TransactionFields = ReturnType<typeof getTransactionFields>;
export type FieldVisibility = Record<TransactionFormField, boolean>;

/** The fields that are sent as they are entered. All others are derived. */
const DETAILS = ['units', 'costs', 'taxes', 'currentPrice', 'destinationAddress'] as const;
export type Detail = (typeof DETAILS)[number];

type Form = { values: TransactionFormValues; visibility: FieldVisibility };

/**
 * Values that the form has never shown are kept. Values that were shown until the type changed are
 * dropped with the old type.
 */
const getKeptFields = (now: Form, before: Form): Detail[] =>
  DETAILS.filter((field) => {
    if (field === 'currentPrice' && isProposal(now.values, before.values)) return true;
    return !isAsked(field, now.visibility) && !isAsked(field, before.visibility);
  });

/** Whether the user is asked for the field. The units of a bond are entered as a nominal amount. */
export const isAsked = (field: TransactionFormField, visibility: FieldVisibility) =>
  visibility[field] || (field === 'units' && visibility.nominalUnits);

/** Whether the current price is the suggested one, which the user hasn't changed. */
const isProposal = (now: TransactionFormValues, before: TransactionFormValues) =>
  now.currentPrice !== '' &&
  now.currentPrice === before.currentPrice &&
  now.currencies.currentPrice === before.currencies.currentPrice;
