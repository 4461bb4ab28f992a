import { IS_WEB } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, ProgressBar, Touchable, Typography } from '@korvane/ui-kit';
import { formatPercent } from '@korvane/utils';
import { View } from 'react-native';
import { TEST_IDS } from '../../test-ids';
import { SecurityCard } from '../Instrument/SecurityCard';
import type { InstrumentRecord } from '../Instrument/use-instrument';

type Props = Pick<
  InstrumentRecord,
  'name' | 'short_name' | 'logo' | 'logo_dark' | 'symbol' | 'category'
> & {
  /** The share of all votes; undefined until the reader may see the result. */
  share?: number;
  /** Whether the reader has voted for it. */
  isChosen: boolean;
  /** Whether the bar grows from zero. */
  initial: boolean;
  /** Undefined if the reader can't vote. */
  onPress?: () => void;
};

/** An instrument in a poll. */
export const Vote = ({ share, isChosen, initial, onPress, ...instrument }: Props) => {
  const styles = useStyles();
  const { name, short_name, logo, logo_dark, symbol, category } = instrument;
  const locale = useTranslation().i18n.language;
  // Without `onPress`, a press opens the post.
  const Row = onPress ? Touchable : View;
  return (
    <Row
      {...(onPress && { accessibilityRole: 'button', onPress })}
      {...(isChosen && CURRENT)}
      style={[styles.row, isChosen && styles.chosen]}
      testID={TEST_IDS.POST.VOTE_BUTTON}
    >
      <SecurityCard
        category={category}
        disableNavigate={share === undefined}
        logo={logo}
        logo_dark={logo_dark}
        name={name}
        short_name={short_name}
        size="small"
        style={styles.instrument}
        symbol={symbol}
        textProps={{ numberOfLines: 2, size: 'small', weight: 'bold' }}
      />
      {share !== undefined && (
        <>
          <ProgressBar
            initial={initial}
            isSteady
            label={name || short_name || undefined}
            percent={share * 100}
            style={styles.bar}
          />
          <Typography.Numeric
            {...(isChosen && SELECTED)}
            align="right"
            color="secondary"
            size="small"
            style={styles.figure}
          >
            {formatPercent(share, { locale })}
          </Typography.Numeric>
        </>
      )}
    </Row>
  );
};

/** Tells screen readers in browsers which option is selected. */
const CURRENT: object = { 'aria-current': true };
/** The same for phones, which don't read the row as one element. */
const SELECTED = !IS_WEB && { accessibilityState: { selected: true } };

const useStyles = createDynamicStyles(({ palette }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginBottom: 8,
    paddingHorizontal: 16,
    borderColor: palette.buttonPrimaryBorder,
    borderRadius: 6,
    borderWidth: 1,
  },
  chosen: { borderColor: palette.linkActive, backgroundColor: palette.pollOptionSelectedBg },
  // In a shared post, the bar shrinks so that the name stays readable.
  instrument: { flex: 1, minWidth: 126 },
  bar: { width: 120, flexShrink: 1, marginLeft: 10, marginRight: 4 },
  figure: { flexShrink: 0, minWidth: 48 },
}));
