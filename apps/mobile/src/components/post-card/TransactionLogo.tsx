/*
 * Draws a round instrument logo with a small round badge for the transaction type at its lower
 * right.
 */
import type { TransactionFilter } from '@korvane/portfolio';
import { createDynamicStyles } from '@korvane/ui-kit';
import { View } from 'react-native';
import { SecurityLogo } from '../Instrument/SecurityLogo';
import { type InstrumentRecord, useInstrument } from '../Instrument/use-instrument';
import { TransactionTag } from '../transactions/TransactionTag';

type Props = { instrument: InstrumentRecord | null; type: string };

/** The instrument's logo with the type of the transaction. Renders nothing without a logo. */
export const TransactionLogo = ({ instrument, type }: Props) => {
  const styles = useStyles();
  const { logo } = useInstrument(instrument);
  // The badge goes too, so no empty circle is left in the row.
  if (!logo) return null;
  return (
    <View style={styles.circle}>
      <SecurityLogo size="large" source={logo} style={styles.logo} />
      <View style={styles.ring}>
        <TransactionTag style={styles.tag} type={type as TransactionFilter} />
      </View>
    </View>
  );
};

/**
 * The badge is 23 wide and sticks out by 5, so it covers 25 to 48 on the 43 wide circle, and 11 of
 * the margin of 16 remain before the text. Its border of 2 has the colour of the page, which looks
 * like a gap around the inner 19.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  circle: {
    width: 43,
    height: 43,
    marginRight: 16,
    borderRadius: 43,
    backgroundColor: palette.iconBackgroundPrimary,
  },
  logo: { width: 43, height: 43, padding: 4 },
  ring: {
    position: 'absolute',
    right: -5,
    bottom: -5,
    width: 23,
    height: 23,
    borderColor: palette.backgroundBody,
    borderRadius: 23,
    borderWidth: 2,
    overflow: 'hidden',
  },
  tag: {
    flex: 1,
    paddingHorizontal: 0,
    paddingVertical: 0,
    backgroundColor: palette.iconBackgroundPrimary,
  },
}));
