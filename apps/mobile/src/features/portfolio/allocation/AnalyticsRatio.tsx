import { IS_ANDROID, IS_WEB } from '@korvane/platform';
import type { AllocationGroup } from '@korvane/portfolio';
import { useTranslation } from '@korvane/translations';
import { px2dp, RStyleSheet, useRowHeight } from '@korvane/ui-kit';
import { getChartUnitColorByIndex } from '@korvane/ui-kit/constants';
import { formatPercent } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { CommonRatio } from '../../../components/ratio/CommonRatio';
import { ROW_OUTLINE } from '../../../controls/page-layout';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { PortfolioToggleableReturn } from '../returns/PortfolioToggleableReturn';
import { defaultIndex, isDefaultIndex } from './donut/slices';

export type Highlighting = {
  /** The index of the highlighted slice and row. All others are faded. */
  highlightedSection: number;
  /** Called on a long press of a row, and again when it is released. */
  setHighlightedSection?: (index: number) => void;
};

type Props = Highlighting &
  Pick<
    ComponentProps<typeof CommonRatio>,
    'accessibilityState' | 'chevron' | 'logoSrc' | 'onPress'
  > &
  Pick<AllocationGroup, 'name' | 'ratio'> & {
    /** The index of its slice. */
    index: number;
    returns?: AllocationGroup['returns'];
  };

/** A row that describes one slice of the chart. */
export const AnalyticsRatio = ({
  index,
  returns,
  highlightedSection,
  setHighlightedSection,
  ...ratio
}: Props) => {
  const { i18n } = useTranslation();
  const currency = useCurrency();
  const height = useRowHeight(HEIGHT);
  const isFaded = !isDefaultIndex(highlightedSection) && highlightedSection !== index;
  return (
    <CommonRatio
      {...ratio}
      accessible={IS_ANDROID}
      // Without a label, the link would also be named after the button in it.
      aria-label={
        IS_WEB && ratio.onPress
          ? `${ratio.name} ${formatPercent(ratio.ratio, { locale: i18n.language })}`
          : undefined
      }
      coloredDot={getChartUnitColorByIndex(index)}
      onLongPress={setHighlightedSection && (() => setHighlightedSection(index))}
      onLongPressRelease={setHighlightedSection && (() => setHighlightedSection(defaultIndex))}
      style={[styles.row, { height }, isFaded && FADED]}
      testID={TEST_IDS.PORTFOLIO_SCREEN.ANALYTICS.ITEM}
    >
      {returns && (
        <PortfolioToggleableReturn
          absolute={returns.absolute}
          classes={{ container: styles.return }}
          currency={currency}
          relative={returns.relative * 100}
          subject={ratio.name}
        />
      )}
    </CommonRatio>
  );
};

/** With the margin below it, this is `ROW_HEIGHT`. */
const HEIGHT = px2dp(44);
const FADED = { opacity: 0.2 };

const styles = RStyleSheet.create({
  row: { ...ROW_OUTLINE, width: 'auto' },
  // Gives all bars the same width for amounts of usual length, so that they can be compared.
  return: { minWidth: 96, marginLeft: 8 },
});
