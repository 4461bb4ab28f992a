import { useTranslation } from '@korvane/translations';
import { Typography } from '@korvane/ui-kit';
import type { Nullish } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { formatPayout } from '../../../components/dividends/format-payout';
import { RelativeReturn } from '../../../components/returns/RelativeReturn';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';

type TotalProps = {
  amount: number | Nullish;
  size?: ComponentProps<typeof Typography.Numeric>['size'];
};

export const DividendTotalValue = ({ amount, size = 'small' }: TotalProps) => {
  const { i18n } = useTranslation();
  const currency = useCurrency();
  return (
    <PortfolioSensitiveInfo>
      <Typography.Numeric size={size} testID={TEST_IDS.DIVIDENDS.TOTAL_VALUE}>
        {formatPayout(amount, { currency, locale: i18n.language })}
      </Typography.Numeric>
    </PortfolioSensitiveInfo>
  );
};

/** In percent; nothing if there is no earlier value to compare with. */
export const DividendRelativeValue = ({ growthRate }: { growthRate: number | Nullish }) =>
  typeof growthRate === 'number' && (
    <RelativeReturn testID={TEST_IDS.DIVIDENDS.RELATIVE_VALUE} value={growthRate} />
  );
