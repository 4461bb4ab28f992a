import { type Currency, type InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { type TextName, useTranslation } from '@korvane/translations';
import { formatNumber, includes } from '@korvane/utils';
import { getIsCryptoType } from '../../../../components/transactions/transaction-types';
import type { TransactionFormField, TransactionFormValues } from './types';

/** The categories that have their own example of a name. */
const DESIGNATED_CATEGORIES = [
  'startup',
  'collectable',
  'cash',
  'estate',
  'nft',
  'commodity',
  'p2p',
  'art',
  'cars',
  'jewelery',
  'insurance',
  'custom',
] as const;

const INSTRUMENT_KEYS: Partial<
  Record<InstrumentCategoryEnum, 'crypto' | 'cash' | 'bond_instrument'>
> = {
  crypto: 'crypto',
  cash: 'cash',
  bond: 'bond_instrument',
};

const { DIVIDEND, SELLING, SEND, DEPOSIT, WITHDRAW, INTEREST, COUPON } = TransactionType;

const PRICE_KEYS: Partial<Record<TransactionType, TextName<'transactions'>>> = {
  [DIVIDEND]: 'dividend_per_share',
  [SELLING]: 'sell_price',
  [SEND]: 'send_price',
  [DEPOSIT]: 'amount',
  [WITHDRAW]: 'amount',
  [INTEREST]: 'amount',
  [COUPON]: 'coupon_value',
};

interface Options {
  values: TransactionFormValues;
  defaultCategory: InstrumentCategoryEnum;
}

type Description = { label?: string; placeholder?: string };

/** Returns a function that gives the label and placeholder of a field. */
export const useTransactionFieldDescription = ({ values, defaultCategory }: Options) => {
  const { t, i18n } = useTranslation();
  const { currencies, type } = values;
  const example = (text: string) => `${t('transactions:e_g')} ${text}`;
  const amount = (value: number, currency: Currency) =>
    example(formatNumber(value, { currency, locale: i18n.language }));

  const instrument = getIsCryptoType(type)
    ? 'crypto'
    : (INSTRUMENT_KEYS[defaultCategory] ?? 'security');
  // A rent or payout is saved as a dividend, but isn't paid for each unit.
  const isWhole = type === DIVIDEND && is.custom(defaultCategory);
  const priceKey = isWhole ? 'amount' : (PRICE_KEYS[type] ?? 'purchase_price');
  const asset = includes(DESIGNATED_CATEGORIES, defaultCategory) ? defaultCategory : 'default';

  const descriptions: Partial<Record<TransactionFormField, Description>> = {
    dashboard: {
      label: t('shared:portfolio'),
      placeholder: t('transactions:select_portfolio'),
    },
    type: { label: t('transactions:transaction_type') },
    name: {
      label: t('transactions:designation'),
      placeholder: t(`transactions:designation_info_${asset}`),
    },
    instrument: {
      label: t(`transactions:${instrument}`),
      placeholder: t(`transactions:${instrument}_placeholder`),
    },
    destinationAddress: { placeholder: t('transactions:wallet_address') },
    units: { label: t('transactions:pieces'), placeholder: example('10') },
    timestamp: { label: t('transactions:date') },
    price: {
      label: t(`transactions:${priceKey}`),
      placeholder: amount(150, currencies.price),
    },
    currentPrice: {
      label: t('transactions:current_value'),
      placeholder: amount(200, currencies.currentPrice),
    },
    costs: { label: t('transactions:costs'), placeholder: amount(10, currencies.costs) },
    taxes: { label: t('transactions:taxes'), placeholder: amount(15, currencies.taxes) },
    description: {
      label: t('shared:description'),
      placeholder: t('transactions:description_placeholder'),
    },
    relativePrice: {
      label: t('transactions:percentage'),
      placeholder: t('transactions:percentage_placeholder'),
    },
    nominalUnits: {
      label: t('transactions:nominal_quantity'),
      placeholder: t('transactions:nominal_quantity_placeholder'),
    },
  };
  return (field: TransactionFormField): Description => descriptions[field] ?? {};
};
