import {
  type DashboardChart,
  DashboardFields,
  useDashboard,
  useDashboardReturn,
  usePortfolioContext,
} from '@korvane/portfolio';
import { isAbsoluteReturn } from '@korvane/settings';
import { RStyleSheet } from '@korvane/ui-kit';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { HighlightedValueWithCurrency } from '../../../components/HighlightedValueWithCurrency';
import { PortfolioSensitiveInfo } from '../../../components/SensitiveInfo';
import { useTimeseriesTypographySizes } from '../../../components/use-timeseries-typography-sizes';
import { SteadyView } from '../../../controls/SteadyView';
import { useCurrency } from '../../../store/selectors/settings';
import { PortfolioToggleableChartType } from '../returns/PortfolioToggleableChartType';
import { ValuesVisibilitySwitcher } from './ValuesVisibilitySwitcher';

type Props = {
  chart: DashboardChart;
  isReturnKnown: boolean;
  style?: StyleProp<ViewStyle>;
};

/** Shows the value of the portfolio, and its return since the start of the chart. */
export const TimeseriesHeader = ({ chart, isReturnKnown, style }: Props) => {
  const { shared } = usePortfolioContext();
  return (
    <SteadyView style={[styles.row, style]}>
      <View style={[styles.total, shared && styles.low]}>
        {!shared && <ValuesVisibilitySwitcher style={styles.switcher} />}
        <PortfolioSensitiveInfo height={20} sensitive style={styles.cover} width={150}>
          <Total chart={chart} />
        </PortfolioSensitiveInfo>
      </View>
      <Return chart={chart} isReturnKnown={isReturnKnown} />
    </SteadyView>
  );
};

const Total = ({ chart }: Pick<Props, 'chart'>) => {
  const { currency, total, totalValueSize } = useFigures(chart);
  return (
    <HighlightedValueWithCurrency
      currency={currency}
      displayed={total}
      // Always the current value, even while the chart shows an earlier one.
      original={useDashboard(chart.uuid, DashboardFields.TOTAL)}
      size={totalValueSize}
    />
  );
};

const Return = ({ chart, isReturnKnown }: Omit<Props, 'style'>) => {
  const { shared } = usePortfolioContext();
  const { absolute, currency, relative, returnValueSize } = useFigures(chart);
  return (
    <PortfolioToggleableChartType
      absolute={absolute}
      classes={{ container: [styles.return, shared && styles.low] }}
      currency={currency}
      loading={!isReturnKnown}
      relative={relative}
      size={returnValueSize}
      withTitle={!shared}
    />
  );
};

/** Live prices change these figures, so only the components that show them use this hook. */
const useFigures = (chart: DashboardChart) => {
  const { portfolioChartType } = usePortfolioContext();
  const { absolute, relative, total } = useDashboardReturn(chart);
  const sizes = useTimeseriesTypographySizes({
    returnType: portfolioChartType,
    returnValue: isAbsoluteReturn(portfolioChartType) ? absolute : relative,
    totalValue: total,
  });
  return { absolute, currency: useCurrency(), relative, total, ...sizes };
};

const column = { justifyContent: 'space-between', height: '100%' } as const;

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', gap: 10, height: 60 },
  total: { ...column, flex: 1, minWidth: 0 },
  // Large enough to be pressed, with a focus outline close to the text.
  switcher: {
    alignSelf: 'flex-start',
    margin: -14,
    paddingHorizontal: 14,
    paddingVertical: 14,
    outlineOffset: -10,
  },
  cover: { marginBottom: 5 },
  // Aligns both figures.
  return: { ...column, paddingBottom: 3 },
  // Used if the figures have no titles above them.
  low: { justifyContent: 'flex-end' },
});
