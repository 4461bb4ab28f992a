import { getInstrumentName, type InstrumentDetails } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { PriceDots } from '../../components/PriceDots';
import { usePriceSubscriptionWithFocused } from '../../hooks/use-price-subscription-with-focused';
import { formatQuotedPrice, useQuotation } from './quotation';

type Props = {
  instrument: InstrumentDetails;
  /** Shown instead of the instrument's name. */
  title?: string;
};

/** The name and price in the header of a page. */
export const SecurityPerformanceHeader = ({ instrument, title }: Props) => {
  const { i18n } = useTranslation();
  const quotation = useQuotation(instrument);
  const price = usePriceSubscriptionWithFocused({
    isin: instrument.symbol,
    currency: quotation.asked,
    value: quotation.lastValue,
  });
  return (
    <Animated.View style={[styles.column, FADING_IN]}>
      <Typography.Headline numberOfLines={1} size="small">
        {title ?? getInstrumentName(instrument)}
      </Typography.Headline>
      {price !== 0 && (
        <View style={styles.price}>
          <PriceDots value={price} />
          <Typography.Numeric size="medium">
            {formatQuotedPrice(price, quotation, { locale: i18n.language })}
          </Typography.Numeric>
        </View>
      )}
    </Animated.View>
  );
};

const FADING_IN = {
  animationName: { from: { opacity: 0 } },
  animationDuration: 250,
  animationTimingFunction: 'linear',
} as const;

const styles = RStyleSheet.create({
  column: { alignItems: 'center', gap: 4 },
  // Centers the price and leaves the dot outside.
  price: { flexDirection: 'row', alignItems: 'center', gap: 5, marginLeft: -13 },
});
