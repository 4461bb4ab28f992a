/*
 * Lays out an instrument card on the left and, on the right, the current price with its dots above
 * the day's return. useDayPrice supplies the figures for both lines, so the price and the return
 * are based on the same value.
 */
import { formatPrice } from '@korvane/instruments';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SecurityCard } from '../../../components/Instrument/SecurityCard';
import { useDayPrice } from '../../../components/Instrument/use-day-price';
import { PriceDots } from '../../../components/PriceDots';
import { ToggleableSecurityReturn } from '../../../components/returns/ToggleableSecurityReturn';
import type { ProfileWatchlistItem } from './use-profile-watchlist';

type Props = {
  /**
   * The return is labelled with short_name, or with name if short_name is missing or empty.
   */
  instrument: ProfileWatchlistItem['instrument'];
  size?: ComponentProps<typeof SecurityCard>['size'];
  /**
   * Applied after the row's own style and therefore stronger: the watchlist tab passes
   * paddingVertical 0, which replaces the 8 below.
   */
  style?: StyleProp<ViewStyle>;
};

/** An instrument with its price and today's change. */
export const SecurityEod = ({ instrument, size, style }: Props) => {
  const { i18n } = useTranslation();
  // The same price goes to the dots, the formatted text and the return. Formatting also depends on
  // isPercent and on the app's language.
  const { currency, eod, isPercent, price } = useDayPrice(instrument);
  return (
    <View style={[styles.row, style]}>
      <SecurityCard {...instrument} size={size} style={styles.security} />
      <View style={styles.figures}>
        <View style={styles.price}>
          <PriceDots value={price} />
          <Typography.Numeric size="medium">
            {formatPrice(price, { currency, isPercent, locale: i18n.language })}
          </Typography.Numeric>
        </View>
        <ToggleableSecurityReturn
          currency={currency}
          eod={eod}
          size="small"
          subject={instrument.short_name || instrument.name}
          value={price}
        />
      </View>
    </View>
  );
};

/**
 * The card takes the width that the figures leave over, which keeps the figures at the right edge.
 */
const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingVertical: 8 },
  security: { flex: 1 },
  figures: { alignItems: 'flex-end', marginLeft: 10 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
