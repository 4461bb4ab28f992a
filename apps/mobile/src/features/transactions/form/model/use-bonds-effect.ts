import {
  type Currency,
  type InstrumentCategoryEnum,
  TransactionType,
  type TransactionUpdateInput,
} from '@korvane/gql';
import { is } from '@korvane/instruments';
import { GET_BOND_FUNDAMENTALS } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import {
  Logger,
  readDecimal,
  useAbortableEffect,
  useDynamicEffect,
  usePrevious,
} from '@korvane/utils';
import Big from 'big.js';
import { useEffectEvent, useRef } from 'react';
import type { SetValue, TransactionFormOptions, TransactionFormValues } from './types';

/**
 * The nominal amount of one unit, in the form and in stored transactions. With 100, a price in
 * percent is also the price of one unit.
 */
export const BOND_UNIT = 100;

/** Converts the nominal amount and percentage of a bond into units and price. */
export const useBondsEffect = (
  { type, instrument, nominalUnits, relativePrice, currencies }: TransactionFormValues,
  setValue: SetValue,
  { defaultCategory, draft, transaction }: TransactionFormOptions,
) => {
  const getFundamentals = useGetBondFundamentals();
  const isBond = is.bond(defaultCategory);
  const isCoupon = type === TransactionType.COUPON;
  const symbol = instrument?.symbol;
  const formerSymbol = usePrevious(symbol);

  /** The bond whose currency is set already. Stored transactions and drafts contain it. */
  const priced = useRef(transaction || draft ? symbol : undefined);

  /** Leaves out a currency that the user has chosen since the request. */
  const adopt = useEffectEvent((currency: Currency, former: typeof currencies) => {
    for (const field of ['nominalUnits', 'price'] as const) {
      if (currencies[field] === former[field]) setValue(`currencies.${field}`, currency);
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new bond changes the currency.
  useAbortableEffect(
    (signal) => {
      if (!isBond || !symbol || symbol === priced.current) return;
      priced.current = undefined;
      const showCurrency = async () => {
        const bond = await getFundamentals(symbol);
        if (!signal.aborted && bond?.base_currency) adopt(bond.base_currency, currencies);
      };
      showCurrency().catch(Logger.error);
    },
    [symbol],
  );

  useDynamicEffect(() => {
    if (!isCoupon) return;
    setValue('units', '1');
    setValue('price', '');
    setValue('nominalUnits', '');
    setValue('relativePrice', '');
  }, [type]);

  useDynamicEffect(() => {
    if (!isBond || isCoupon) return;
    setValue('price', relativePrice);
    setValue('units', readDecimal(nominalUnits)?.div(BOND_UNIT).toFixed() ?? '');
    setValue('currencies.price', currencies.nominalUnits);
  }, [type, nominalUnits, relativePrice, currencies.nominalUnits]);

  useDynamicEffect(() => {
    if (formerSymbol && relativePrice) setValue('relativePrice', null);
  }, [symbol]);
};

/**
 * Returns a function that prepares a request. If the request names a bond, its units are converted
 * to pieces of the bond's par value. An update without a bond has its units as they are stored.
 */
export const useCountInPieces = (category: InstrumentCategoryEnum) => {
  const getFundamentals = useGetBondFundamentals();
  return async <Payload extends TransactionUpdateInput>(payload: Payload): Promise<Payload> => {
    const { isin, transaction_type, units } = payload;
    const isCounted = is.bond(category) && transaction_type !== TransactionType.COUPON;
    if (!isCounted || !isin || !units) return payload;
    const parValue = (await getFundamentals(isin))?.par_value || BOND_UNIT;
    return { ...payload, units: new Big(units).times(BOND_UNIT).div(parValue).toNumber() };
  };
};

type BondFundamentals = { par_value: number | null; base_currency: Currency | null };

const useGetBondFundamentals = () => {
  const queryClient = useQueryClient();
  const { i18n } = useTranslation();
  return async (symbol: string) => {
    const { data } = await queryClient.query(GET_BOND_FUNDAMENTALS, {
      variables: { symbol, lang: i18n.language },
    });
    const fundamentals = data?.getInstrument?.fundamentals;
    return fundamentals && 'par_value' in fundamentals ? (fundamentals as BondFundamentals) : null;
  };
};
