/*
 * Draws a card with the logo, name and return of one instrument. The price begins with the value
 * from the query and is then supplied by a subscription, while `eodValue` stays the base of the
 * return. Two areas react to a press: the card opens the details, and the return lying above it
 * changes the kind of return through the parent.
 */
import type { TopMover } from '@korvane/search';
import type { ReturnType } from '@korvane/settings';
import { createDynamicStyles, px2dp, Touchable, Typography, useRowHeight } from '@korvane/ui-kit';
import { View } from 'react-native';
import { usePriceSubscriptionWithFocused } from '../../../hooks/use-price-subscription-with-focused';
import { ROUTE } from '../../../navigation/route';
import { useNavigation } from '../../../navigation/use-navigation';
import { SecurityLogo } from '../../Instrument/SecurityLogo';
import { useInstrument } from '../../Instrument/use-instrument';
import { ToggleableSecurityReturn } from '../../returns/ToggleableSecurityReturn';

/**
 * The cards of `TopMoversListSkeleton` have a height of 164 as well. If only one of them changes,
 * the strip jumps when the data arrives.
 */
const HEIGHT = px2dp(164);

type Props = {
  instrument: NonNullable<TopMover['instrument']>;
  currency: string;
  /**
   * Owned by the parent and shared by all cards, as is its setter.
   */
  returnType: ReturnType;
  setReturnType: (type: ReturnType) => void;
};

export const TopMoversListItem = ({ instrument, currency, returnType, setReturnType }: Props) => {
  const styles = useStyles();
  const height = useRowHeight(HEIGHT);
  const { navigate } = useNavigation();
  const { logo, name } = useInstrument(instrument);
  const { symbol, eodValue, lastValue } = instrument;
  // `symbol` serves as the ISIN here. Without a last value the price starts at 0.
  const price = usePriceSubscriptionWithFocused({
    isin: symbol,
    currency,
    value: lastValue?.value ?? 0,
  });
  return (
    <View style={[styles.card, { height }]}>
      <Touchable
        accessibilityRole="button"
        onPress={() => navigate(ROUTE.SHARED_ROUTES.INSTRUMENT.DETAILS, { symbol })}
        style={styles.instrument}
      >
        <SecurityLogo size="large" source={logo} style={styles.logo} />
        <Name>{name}</Name>
      </Touchable>
      <View style={styles.return}>
        <ToggleableSecurityReturn
          classes={{ container: styles.figure }}
          currency={currency}
          eod={eodValue?.value}
          onChange={setReturnType}
          returnType={returnType}
          size="small"
          subject={name}
          value={price}
        />
      </View>
    </View>
  );
};

/** A first word with more letters can be wider than the card. */
const LONG_WORD = /^(\S{10,})\s*(.*)/;

/** On two lines. A long word is drawn smaller instead of being broken. */
const Name = ({ children }: { children: string }) => {
  // "Biotechnology Fund" is split into "Biotechnology" and "Fund". "Solar Biotechnology" doesn't
  // match, because only the first word is measured, so `word` is undefined and the name wraps as
  // usual.
  const [, word, rest] = children.match(LONG_WORD) ?? [];
  if (!word)
    return (
      <Typography.Headline numberOfLines={2} size="medium">
        {children}
      </Typography.Headline>
    );
  // Two separate texts, because `adjustsFontSizeToFit` shrinks a text as a whole. This way the
  // rest of the name keeps its size.
  return (
    <>
      <Typography.Headline adjustsFontSizeToFit numberOfLines={1} size="medium">
        {word}
      </Typography.Headline>
      {rest && (
        <Typography.Headline numberOfLines={1} size="medium">
          {rest}
        </Typography.Headline>
      )}
    </>
  );
};

/**
 * Of the width of 120, the borders and the padding leave 88 for the name. `box-none` lets presses
 * beside the figure through to the area below, and `flex-start` keeps the figure no wider than its
 * content.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    width: 120,
    borderRadius: 6,
    borderWidth: 1,
    borderColor: palette.divider,
  },
  // Fills the card, so that a press opens the instrument anywhere except on the return.
  instrument: { flex: 1, padding: 15, borderRadius: 6, outlineOffset: -2 },
  logo: { marginBottom: 24 },
  return: { position: 'absolute', left: 15, bottom: 15, right: 15, pointerEvents: 'box-none' },
  figure: { alignItems: 'flex-start', alignSelf: 'flex-start' },
}));
