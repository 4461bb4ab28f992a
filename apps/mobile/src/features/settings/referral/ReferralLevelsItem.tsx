import { RStyleSheet } from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { LinearGradient } from 'expo-linear-gradient';
import { withForcedTheme } from '../../../theme/with-forced-theme';
import { Locked } from './Locked';
import { LEVEL_STATUS, type Level } from './levels';
import { Unlocked } from './Unlocked';

const BACKGROUND = ['#192238', CoreColor.BLACK] as const;

const Card = ({ status, ...level }: Level & { successInvites: number }) => (
  <LinearGradient colors={BACKGROUND} style={styles.card}>
    {status === LEVEL_STATUS.LOCKED ? <Locked {...level} /> : <Unlocked {...level} />}
  </LinearGradient>
);

/** A level of the referral programme. Its card is dark in both themes. */
export const ReferralLevelsItem = withForcedTheme(Card, {
  colorScheme: 'dark',
  includeStatusBar: false,
});

const styles = RStyleSheet.create({
  card: { flex: 1, marginHorizontal: 4, borderRadius: 12, overflow: 'hidden' },
});
