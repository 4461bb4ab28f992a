import { useTranslation } from '@korvane/translations';
import { formatPercent } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { Pill } from '../../../controls/Pill';

type Props = ComponentProps<typeof Pill> & {
  /** In percent. */
  value: number;
};

export const RelativePill = ({ value, ...pill }: Props) => {
  const { i18n } = useTranslation();
  const text = formatPercent(value / 100, {
    locale: i18n.language,
    maximumFractionDigits: 2,
    minimumFractionDigits: 2,
    signDisplay: 'exceptZero',
  });
  return <Pill positive={value >= 0} text={text} {...pill} />;
};
