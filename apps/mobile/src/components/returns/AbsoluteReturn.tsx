import { useTranslation } from '@korvane/translations';
import { formatAbsoluteValue, type Nullish } from '@korvane/utils';
import { BaseReturn, getLook, type ReturnLook } from './BaseReturn';

type Props = ReturnLook & {
  value: number;
  currency?: string | Nullish;
  /** Price to which the return belongs. Small prices have more decimals. */
  price?: number;
};

/** A gain or loss in money. */
export const AbsoluteReturn = ({ value, currency, price, ...look }: Props) => {
  const locale = useTranslation().i18n.language;
  return (
    <BaseReturn
      {...look}
      {...getLook(value)}
      isPositive={value >= 0}
      text={formatAbsoluteValue({ value, currency, price, locale })}
    />
  );
};
