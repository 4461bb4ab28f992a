/*
 * Formats a number with its currency in the app's language and shows it in a Pill. Zero counts as
 * positive.
 */
import { useTranslation } from '@korvane/translations';
import { formatNumber, getPrecision } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { Pill } from '../../../controls/Pill';

type Props = ComponentProps<typeof Pill> & {
  value: number;
  currency: string;
  /** A price that determines the number of decimal digits. */
  price?: number;
  /**
   * Drops the plus or minus sign, not the currency: -5 is shown as 5. Otherwise 5 gets a plus sign
   * and zero gets none.
   */
  withoutSymbol?: boolean;
};

export const AbsolutePill = ({ value, currency, price, withoutSymbol = false, ...pill }: Props) => {
  const { i18n } = useTranslation();
  const text = formatNumber(value, {
    currency,
    locale: i18n.language,
    maximumFractionDigits: price === undefined ? undefined : getPrecision(price),
    signDisplay: withoutSymbol ? 'never' : 'exceptZero',
  });
  return <Pill positive={value >= 0} text={text} {...pill} />;
};
