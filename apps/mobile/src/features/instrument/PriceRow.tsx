import { Currency } from '@korvane/gql';
import { ReturnType } from '@korvane/settings';
import { RStyleSheet } from '@korvane/ui-kit';
import { View } from 'react-native';
import { HighlightedValueWithCurrency } from '../../components/HighlightedValueWithCurrency';
import { AbsoluteReturn } from '../../components/returns/AbsoluteReturn';
import { RelativeReturn } from '../../components/returns/RelativeReturn';
import { ValueSkeleton } from '../../components/returns/ValueSkeleton';
import { useTimeseriesTypographySizes } from '../../components/use-timeseries-typography-sizes';
import { InstrumentDetailsHeaderSkeleton } from './InstrumentDetailsHeaderSkeleton';
import type { Quotation } from './quotation';
import { usePriceHeight } from './sizes';

type Props = {
  /** The selected price on the chart, or else the current one; 0 until it is known. */
  value: number;
  currentPrice: number;
  /** The price to compare with; 0 if there is none. */
  threshold: number;
  /** Whether the prices of the period are loaded or have failed to load. */
  isReturnKnown: boolean;
  quotation: Quotation;
};

export const PriceRow = ({ value, currentPrice, threshold, isReturnKnown, quotation }: Props) => {
  const { currency, isPercent } = quotation;
  const change = value - threshold;
  const { totalValueSize } = useTimeseriesTypographySizes({
    returnType: ReturnType.ABSOLUTE,
    returnValue: change,
    totalValue: value,
  });
  const height = usePriceHeight();
  return (
    <View style={[styles.row, { height }]}>
      {value === 0 ? (
        <InstrumentDetailsHeaderSkeleton />
      ) : (
        <>
          <HighlightedValueWithCurrency
            currency={currency}
            displayed={value}
            isPercent={isPercent}
            original={currentPrice}
            size={totalValueSize}
            style={{ container: currency === Currency.NOT_AVAILABLE && styles.withDot }}
          />
          {!isReturnKnown && <ValueSkeleton />}
          {isReturnKnown && threshold !== 0 && (
            <View style={styles.returns}>
              <RelativeReturn size="medium" value={(value / threshold - 1) * 100} />
              <AbsoluteReturn
                currency={currency}
                price={value}
                size="medium"
                value={change}
                withIcon={false}
              />
            </View>
          )}
        </>
      )}
    </View>
  );
};

const styles = RStyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    marginTop: 12,
    marginHorizontal: 16,
  },
  // Aligns the digits with the texts, and leaves the dot outside.
  withDot: { marginLeft: -13 },
  returns: { alignItems: 'flex-end' },
});
