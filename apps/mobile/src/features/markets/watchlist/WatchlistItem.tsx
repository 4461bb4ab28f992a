/*
 * Draws one row of a watchlist: logo and name, then either a handle while editing or a small
 * chart, the price and the return. Price, series and the reference `eod` come from one hook, so
 * the chart's colour, its threshold and the return all compare with the same value. The return is
 * a sibling of the pressable content and lies over it, so that each handles its own presses.
 */
import { formatPrice, is } from '@korvane/instruments';
import type { WatchlistItem as Item } from '@korvane/markets';
import { ReturnType } from '@korvane/settings';
import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Touchable, Typography, useRowHeight, useTheme } from '@korvane/ui-kit';
import { MenuOutlined } from '@korvane/ui-kit/icons/MenuOutlined';
import { memo } from 'react';
import { View } from 'react-native';
import { StaticPerformanceChart } from '../../../components/chart/StaticPerformanceChart';
import { SecurityLogo } from '../../../components/Instrument/SecurityLogo';
import { useDayPrice } from '../../../components/Instrument/use-day-price';
import { useInstrument } from '../../../components/Instrument/use-instrument';
import { PriceDots } from '../../../components/PriceDots';
import { ToggleableSecurityReturn } from '../../../components/returns/ToggleableSecurityReturn';
import { SvgContainer } from '../../../controls/SvgContainer';
import { TEST_IDS } from '../../../test-ids';
import { WATCHLIST_ROW_HEIGHT } from './sizes';

/**
 * The instrument's fields are separate props, so `memo` compares them one by one, and a new
 * instrument object with the same field values doesn't render the row again.
 */
type Props = Item['instrument'] & {
  /** Shows only the name and the handle for moving the row. */
  edit?: boolean;
  /** Whether the row receives live prices. */
  subscribe?: boolean;
  onPress?: () => void;
};

/** An instrument with its price and return of the day. */
export const WatchlistItem = memo(
  ({ edit = false, subscribe = false, onPress, ...instrument }: Props) => {
    const { palette } = useTheme();
    const { category, noIntradayData, symbol } = instrument;
    const { logo, name } = useInstrument(instrument);
    // Without a last close, `eod` is the first price of the series: for 100 and 110, the return is
    // 10. An empty series leaves the chart's place blank but keeps its width.
    const { currency, eod, isPercent, price, timeSeries } = useDayPrice(instrument, { subscribe });
    const isCrypto = is.crypto(category);
    // The list computes its row positions from the same constant, so the height must not depend on
    // the content. If the row is 20 taller than the constant, the price gets 10 of padding below.
    const height = useRowHeight(WATCHLIST_ROW_HEIGHT);
    // A plain `View` handles no presses, so a row can't be opened while it is being edited.
    const Content = edit ? View : Touchable;

    return (
      <View style={{ height }}>
        <Content
          {...(!edit && { accessibilityRole: 'button', onPress })}
          style={styles.content}
          testID={TEST_IDS.WATCHLIST.WATCHLIST_SCREEN_POSITION}
        >
          <View style={styles.security}>
            <SecurityLogo size="large" source={logo} />
            <View style={styles.names}>
              <Typography.Headline numberOfLines={1} size="medium">
                {name}
              </Typography.Headline>
              <Typography color="secondary" numberOfLines={1}>
                {isCrypto ? symbol : instrument.ticker}
              </Typography>
            </View>
          </View>
          {edit ? (
            <SvgContainer color={palette.watchlistAfterChartIcon} style={styles.handle}>
              <MenuOutlined />
            </SvgContainer>
          ) : (
            <>
              <View style={styles.chart}>
                {timeSeries.length > 0 && (
                  <StaticPerformanceChart
                    hasCryptoData={isCrypto}
                    hasIntradayData={!noIntradayData}
                    positive={price >= eod}
                    returnType={ReturnType.ABSOLUTE}
                    style={styles.chart}
                    threshold={eod}
                    timeseries={timeSeries}
                  />
                )}
              </View>
              <View style={[styles.value, { paddingBottom: (height - WATCHLIST_ROW_HEIGHT) / 2 }]}>
                <Price currency={currency} isPercent={isPercent} value={price} />
              </View>
            </>
          )}
        </Content>
        {!edit && (
          <View style={styles.return}>
            <ToggleableSecurityReturn
              currency={currency}
              eod={eod}
              size="small"
              subject={name}
              value={price}
            />
          </View>
        )}
      </View>
    );
  },
);

type PriceProps = { currency: string; isPercent: boolean; value: number };

const Price = ({ value, ...format }: PriceProps) => {
  const { i18n } = useTranslation();
  // For 0 nothing is drawn, rather than a price of zero. The check has to follow the hook, which
  // must run on each render.
  if (value === 0) return null;
  return (
    <View style={styles.price}>
      <PriceDots value={value} />
      <Typography.Numeric
        adjustsFontSizeToFit
        numberOfLines={1}
        size="medium"
        style={styles.figure}
      >
        {formatPrice(value, { ...format, locale: i18n.language })}
      </Typography.Numeric>
    </View>
  );
};

/**
 * The return is positioned absolutely and takes no space itself, so the price keeps this much free
 * below it. If the return grows, this has to grow too, or they overlap.
 */
const RETURN_HEIGHT = 20;

/**
 * Name, chart and price share the width as 3 : 1 : 2, so 360 points inside the padding become 180,
 * 60 and 120.
 */
const styles = RStyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    // The row is as wide as the screen, which would cut off an outline around it.
    outlineOffset: -2,
  },
  security: { flex: 3, flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1 },
  handle: { marginLeft: 16 },
  chart: { flex: 1, height: 45 },
  value: { flex: 2, alignItems: 'flex-end' },
  price: {
    maxWidth: '100%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    marginBottom: RETURN_HEIGHT,
  },
  // A long price shrinks, so that the dot and the chart keep their place.
  figure: { flexShrink: 1 },
  // On top of the row, because a press on it has another effect.
  return: { position: 'absolute', right: 16, bottom: 14 },
});
