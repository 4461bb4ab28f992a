import { useTranslation } from '@korvane/translations';
import { formatRelativeValue } from '@korvane/utils';
import { BaseReturn, getLook, type ReturnLook } from './BaseReturn';

type Props = ReturnLook & {
  /** In per cent: 12.5 is 12.5 %. */
  value: number;
  /** Values below this count as a loss. */
  compareTo?: number;
  /** Shows the minus sign, for returns without an icon, where only the colour would mark a loss. */
  signDisplay?: 'auto';
};

/** A gain or loss as a percentage. */
export const RelativeReturn = ({ value, compareTo = 0, signDisplay, ...look }: Props) => {
  const locale = useTranslation().i18n.language;
  return (
    <BaseReturn
      {...look}
      {...getLook(value)}
      isPositive={value >= compareTo}
      text={formatRelativeValue({ value, locale, signDisplay })}
    />
  );
};
