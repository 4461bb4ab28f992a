import { RStyleSheet, Touchable, Typography } from '@korvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, type TextStyle, View, type ViewStyle } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import type { LogoSize } from './Logo';
import { SecurityLogo } from './SecurityLogo';
import { type InstrumentRecord, useInstrument } from './use-instrument';
import { useRedirect } from './use-redirect';

type Props = InstrumentRecord & {
  disableNavigate?: boolean;
  size?: LogoSize;
  logoProps?: Partial<ComponentProps<typeof SecurityLogo>>;
  textProps?: ComponentProps<typeof Typography>;
  classes?: {
    container?: StyleProp<ViewStyle>;
    textContainer?: StyleProp<ViewStyle>;
    title?: StyleProp<TextStyle>;
    ticker?: StyleProp<TextStyle>;
  };
  style?: StyleProp<ViewStyle>;
  /** Drawn over the logo. */
  children?: ReactNode;
  /** Shown after the ticker. */
  secondRowViewAddition?: ReactNode;
  accessibilityLabel?: string;
};

/** An instrument's logo, name and ticker. A press opens its page. */
export const SecurityCard = ({
  disableNavigate = false,
  size,
  logoProps,
  textProps,
  classes = {},
  style,
  children,
  secondRowViewAddition,
  accessibilityLabel,
  ...instrument
}: Props) => {
  const open = useRedirect(instrument.symbol, instrument.category);
  const { logo, ticker, name } = useInstrument(instrument);
  const Row = disableNavigate ? View : Touchable;
  return (
    <Row
      accessibilityLabel={accessibilityLabel}
      {...(!disableNavigate && { accessibilityRole: 'button', onPress: open })}
      style={[styles.row, classes.container, style]}
      testID={TEST_IDS.SECURITY.CARD}
    >
      <View>
        <SecurityLogo size={size} source={logo} {...logoProps} />
        {children}
      </View>
      <View style={[styles.text, classes.textContainer]}>
        <Typography.Headline
          numberOfLines={1}
          size="medium"
          {...textProps}
          style={[classes.title, textProps?.style]}
        >
          {name}
        </Typography.Headline>
        {Boolean(ticker || secondRowViewAddition) && (
          <View style={styles.secondRow}>
            {Boolean(ticker) && (
              <Typography
                adjustsFontSizeToFit
                color="secondary"
                numberOfLines={1}
                size="medium"
                style={classes.ticker}
              >
                {ticker}
              </Typography>
            )}
            {secondRowViewAddition}
          </View>
        )}
      </View>
    </Row>
  );
};

const styles = RStyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10, maxHeight: 40 },
  text: { flexShrink: 1 },
  secondRow: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});
