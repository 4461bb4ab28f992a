import { type Currency, type InstrumentCategoryEnum, TransactionType } from '@korvane/gql';
import { is } from '@korvane/instruments';
import { GET_BOND_FUNDAMENTALS } from '@korvane/portfolio';
import { useQueryClient } from '@korvane/query';
import { useTranslation } from '@korvane/translations';
import { Logger, readDecimal, useDynamicEffect, usePrevious } from '@korvane/utils';
import { useState } from 'react';
import type { SetValue, TransactionFormValues } from './types';

/** The nominal amount of one unit, as long as the bond doesn't say another. */
export const BOND_PAR_VALUE = 100;

/** Bonds are entered by nominal amount and percentage, and booked by units and price. */
export const useBondsEffect = (
  { type, instrument, nominalUnits, relativePrice, currencies }: TransactionFormValues,
  setValue: SetValue,
  category: InstrumentCategoryEnum,
) => {
  const getFundamentals = useGetBondFundamentals();
  const [parValue, setParValue] = useState(BOND_PAR_VALUE);
  const isBond = is.bond(category);
  const isCoupon = type === TransactionType.COUPON;
  const symbol = instrument?.symbol;
  const formerSymbol = usePrevious(symbol);

  useDynamicEffect(() => {
    if (!isBond) return;
    setParValue(BOND_PAR_VALUE);
    if (!symbol) return;
    let isWanted = true;
    getFundamentals(symbol).then((bond) => {
      if (!isWanted || !bond) return;
      setParValue(bond.par_value || BOND_PAR_VALUE);
      if (!bond.base_currency) return;
      setValue('currencies.nominalUnits', bond.base_currency);
      setValue('currencies.price', bond.base_currency);
    });
    return () => {
      isWanted = false;
    };
  }, [symbol]);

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
    setValue('units', readDecimal(nominalUnits)?.div(parValue).toFixed() ?? '');
    setValue('currencies.price', currencies.nominalUnits);
  }, [type, nominalUnits, relativePrice, currencies.nominalUnits, parValue]);

  useDynamicEffect(() => {
    if (formerSymbol && relativePrice) setValue('relativePrice', null);
  }, [symbol]);
};

type BondFundamentals = { par_value: number | null; base_currency: Currency | null };

const useGetBondFundamentals = () => {
  const queryClient = useQueryClient();
  const { i18n } = useTranslation();
  return async (symbol: string) => {
    try {
      const { data } = await queryClient.query(GET_BOND_FUNDAMENTALS, {
        variables: { symbol, lang: i18n.language },
      });
      const fundamentals = data?.getInstrument?.fundamentals;
      return fundamentals && 'par_value' in fundamentals
        ? (fundamentals as BondFundamentals)
        : null;
    } catch (error) {
      Logger.error(error);
      return null;
    }
  };
};
