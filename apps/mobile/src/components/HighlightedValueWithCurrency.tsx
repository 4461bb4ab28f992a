import { useTranslation } from '@korvane/translations';
import { RStyleSheet, Typography } from '@korvane/ui-kit';
import { formatNumberToParts } from '@korvane/utils';
import type { ComponentProps } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useIsOnline } from '../hooks/use-is-online';
import { TEST_IDS } from '../test-ids';
import { PriceDots } from './PriceDots';

type Props = {
  displayed: number;
  /** The current price. The dots beside the number light up when it changes. */
  original: number;
  currency: string;
  /** Whether the value is a percentage instead of an amount. */
  isPercent?: boolean;
  /** Size of the digits before the decimal separator. The rest of the number is smaller. */
  size?: 'hero' | 'large' | 'medium' | 'small';
  style?: { container?: StyleProp<ViewStyle> };
};

/** A large amount or percentage with a live price. */
export const HighlightedValueWithCurrency = ({
  displayed,
  original,
  currency,
  isPercent = false,
  size = 'hero',
  style,
}: Props) => {
  const { i18n } = useTranslation();
  const locale = i18n.language;
  // Without a network connection, price changes aren't received.
  const isOld = !useIsOnline();
  const color = isOld ? 'secondary' : 'primary';
  const parts = isPercent
    ? formatNumberToParts(displayed / 100, { locale, style: 'percent', minimumFractionDigits: 2 })
    : formatNumberToParts(displayed, { locale, currency });
  const isLeading = parts.find(({ type }) => type !== 'minusSign')?.type === 'currency';
  const hasSign = parts.some(({ type }) => type === 'currency');
  return (
    <View style={[styles.row, style?.container]}>
      {!hasSign && <PriceDots isOld={isOld} style={styles.before} value={original} />}
      <View style={styles.number}>
        <Typography.Numeric
          adjustsFontSizeToFit
          color={color}
          numberOfLines={1}
          testID={TEST_IDS.SECURITY_DETAILS.PRICE}
        >
          {parts.map(({ type, value }, index) => {
            const isSign = isLeading && type === 'currency' && value.length === 1;
            // The other parts have the same style as the text around them.
            if (type !== 'integer' && !isSign) return value;
            return (
              <Part
                color={color}
                // biome-ignore lint/suspicious/noArrayIndexKey: a part is its place in the number
                key={index}
                size={isSign ? 'medium' : size}
                style={isSign && styles.leadingSign}
                value={value}
              />
            );
          })}
        </Typography.Numeric>
        {hasSign && (
          <PriceDots
            isOld={isOld}
            style={[styles.above, isLeading ? styles.left : styles.right]}
            value={original}
          />
        )}
      </View>
    </View>
  );
};

type PartProps = Pick<ComponentProps<typeof Typography.Numeric>, 'color' | 'size' | 'style'> & {
  value: string;
};

/** A component of its own, so that a new live price renders only the parts that have changed. */
const Part = ({ color, size, style, value }: PartProps) => (
  <Typography.Numeric color={color} size={size} style={style}>
    {value}
  </Typography.Numeric>
);

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end' },
  number: { flexShrink: 1 },
  leadingSign: { letterSpacing: 4 },
  before: { alignSelf: 'center', marginRight: 5 },
  above: { position: 'absolute', bottom: 26 },
  left: { left: 0.5 },
  right: { right: 0.5 },
});
