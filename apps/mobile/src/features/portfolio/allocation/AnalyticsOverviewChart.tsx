import { type AllocationGroup, usePortfolioContext } from '@korvane/portfolio';
import { isAbsoluteReturn } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { formatNumber, formatPercent } from '@korvane/utils';
import { useCurrency } from '../../../store/selectors/settings';
import { AnalyticsChart } from './donut/AnalyticsChart';
import { getChartSectorsByCategories, getChartSectorsByPositions } from './donut/slices';

type Props = {
  data: readonly AllocationGroup[];
  /** The value of the portfolio. */
  total: number;
  /** The group whose positions are the slices. Without one, the slices are the groups. */
  openedSection: number;
  /** The slice that the text in the middle describes. */
  highlightedSection: number;
  onSlicePress: (index: number) => void;
  onBackgroundClick: () => void;
};

/** Shows the groups of a portfolio, or the positions of one group. */
export const AnalyticsOverviewChart = ({
  data,
  total,
  openedSection,
  highlightedSection,
  ...presses
}: Props) => {
  const { t, i18n } = useTranslation();
  const currency = useCurrency();
  const { returnType } = usePortfolioContext();
  const isSensitive = isAbsoluteReturn(returnType);
  const group = data[openedSection];
  const slices = group?.positions ?? data;
  const slice = slices[highlightedSection];

  const locale = i18n.language;
  const whole = t('dashboard:portfolio');
  const getTitle = (part: { ratio: number; total: number }) =>
    isSensitive
      ? formatNumber(part.total, { currency, locale })
      : formatPercent(part.ratio, { locale });
  const getText = () => {
    if (slice) return { part: slice, of: group?.name ?? whole };
    return group && { part: group, of: whole };
  };
  const text = getText();

  return (
    <AnalyticsChart
      {...presses}
      activeSlice={highlightedSection}
      description={
        text ? t('dashboard:of_value', { name: text.of }) : t('dashboard:portfolio_value')
      }
      half
      isSensitive={isSensitive}
      sections={getChartSectorsByPositions(group?.positions) ?? getChartSectorsByCategories(data)}
      title={getTitle(text?.part ?? { ratio: 1, total })}
    />
  );
};
