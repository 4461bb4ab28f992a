import { IS_ANDROID } from '@korvane/platform';
import type { AllocationGroup } from '@korvane/portfolio';
import { px2dp, RStyleSheet, useRowHeight } from '@korvane/ui-kit';
import { getChartUnitColorByIndex } from '@korvane/ui-kit/constants';
import type { ComponentProps } from 'react';
import { CommonRatio } from '../../../components/ratio/CommonRatio';
import { useCurrency } from '../../../store/selectors/settings';
import { TEST_IDS } from '../../../test-ids';
import { PortfolioToggleableReturn } from '../returns/PortfolioToggleableReturn';
import { defaultIndex, isDefaultIndex } from './donut/slices';

export type Highlighting = {
  /** The slice that alone is seen clearly; with it, its row. */
  highlightedSection: number;
  /** Is told of a row that is held, and when it no longer is. */
  setHighlightedSection?: (index: number) => void;
};

type Props = Highlighting &
  Pick<
    ComponentProps<typeof CommonRatio>,
    'accessibilityState' | 'chevron' | 'logoSrc' | 'onPress'
  > &
  Pick<AllocationGroup, 'name' | 'ratio'> & {
    /** Of its slice. */
    index: number;
    returns?: AllocationGroup['returns'];
  };

/** A part of a portfolio beside its slice of the chart. */
export const AnalyticsRatio = ({
  index,
  returns,
  highlightedSection,
  setHighlightedSection,
  ...ratio
}: Props) => {
  const currency = useCurrency();
  const height = useRowHeight(HEIGHT);
  const isFaded = !isDefaultIndex(highlightedSection) && highlightedSection !== index;
  return (
    <CommonRatio
      {...ratio}
      accessible={IS_ANDROID}
      coloredDot={getChartUnitColorByIndex(index)}
      onLongPress={setHighlightedSection && (() => setHighlightedSection(index))}
      onLongPressRelease={setHighlightedSection && (() => setHighlightedSection(defaultIndex))}
      style={[{ height }, isFaded && FADED]}
      testID={TEST_IDS.PORTFOLIO_SCREEN.ANALYTICS.ITEM}
    >
      {returns && (
        <PortfolioToggleableReturn
          absolute={returns.absolute}
          classes={{ container: styles.return }}
          currency={currency}
          relative={returns.relative * 100}
        />
      )}
    </CommonRatio>
  );
};

/** With the distance below it, as high as the lists count on. */
const HEIGHT = px2dp(44);
const FADED = { opacity: 0.2 };

const styles = RStyleSheet.create({
  // Amounts of usual length leave all bars the same room, so that they can be compared.
  return: { minWidth: 96, marginLeft: 8 },
});
