import { Currency } from '@korvane/gql';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { formatNumber } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SecurityCard } from '../../../components/Instrument/SecurityCard';
import { PriceDots } from '../../../components/PriceDots';
import { ToggleableSecurityReturn } from '../../../components/returns/ToggleableSecurityReturn';
import { usePriceSubscriptionWithFocused } from '../../../hooks/use-price-subscription-with-focused';
import { useCurrency } from '../../../store/selectors/settings';
import type { ProfileWatchlistItem } from './use-profile-watchlist';

type Props = {
  instrument: ProfileWatchlistItem['instrument'];
  size?: ComponentProps<typeof SecurityCard>['size'];
  style?: StyleProp<ViewStyle>;
};

/** An instrument with its price, and what it has gained or lost today. */
export const SecurityEod = ({ instrument, size, style }: Props) => {
  const { i18n } = useTranslation();
  const ownCurrency = useCurrency();
  const { currency, eodValue, lastValue, symbol } = instrument;
  const price = usePriceSubscriptionWithFocused({
    isin: symbol,
    // An index has none, and yet is asked for in one.
    currency: currency === Currency.NOT_AVAILABLE ? ownCurrency : currency,
    value: lastValue?.value ?? 0,
  });
  return (
    <View style={[styles.row, style]}>
      <SecurityCard {...instrument} size={size} style={styles.security} />
      <View style={styles.figures}>
        <View style={styles.price}>
          <PriceDots value={price} />
          <Typography.Numeric size="medium">
            {formatNumber(price, { currency, locale: i18n.language })}
          </Typography.Numeric>
        </View>
        <ToggleableSecurityReturn
          currency={currency}
          eod={eodValue?.value}
          size="small"
          value={price}
        />
      </View>
    </View>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', width: '100%', paddingVertical: 8 },
  security: { flex: 1 },
  figures: { alignItems: 'flex-end', marginLeft: 10 },
  price: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
