/*
 * Shows a transaction as a card with the logo, the title and amount on one line, and the details
 * with the return on the next. The same card serves for reading and for editing a post: the
 * buttons for removing it and for covering the amount exist only if their callbacks are given.
 * Whether the amount is covered is worked out once and passed to each part that could reveal it.
 */
import { useActivityTransactionData } from '@korvane/activities';
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SvgContainer } from '../../controls/SvgContainer';
import { useLocale } from '../../store/selectors/settings';
import { TEST_IDS } from '../../test-ids';
import { useRedirect } from '../Instrument/use-redirect';
import { RelativeReturn } from '../returns/RelativeReturn';
import { SensitiveInfo } from '../SensitiveInfo';
import { Description } from '../transactions/Description';
import { CoveredAmount } from './CoveredAmount';
import type { PostBodyRecord } from './post-types';
import { TransactionLogo } from './TransactionLogo';

type Props = {
  transaction: NonNullable<PostBodyRecord['transaction']>;
  style?: StyleProp<ViewStyle>;
  /** Replaces the default, which opens the instrument. */
  onPress?: () => void;
  /** Called by the remove button. Without it, there is no such button. */
  onDelete?: () => void;
  /** Called by the button that hides or shows the amount. Without it, there is no such button. */
  toggleCovered?: () => void;
  /**
   * Concerns only a press on the card as a whole. The remove and cover buttons depend on their own
   * callbacks.
   */
  disabled?: boolean;
};

/** A transaction that is attached to a post. */
export const TransactionView = ({
  transaction,
  style,
  onPress,
  onDelete,
  toggleCovered,
  disabled = false,
}: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const locale = useLocale();
  const { covered_amount, instrument, prevent_show_amount } = transaction;
  // Either flag covers the amount, but only `covered_amount` can be toggled. With
  // `prevent_show_amount` set, the amount is covered whatever the other flag says, and the toggle
  // isn't rendered.
  const covered = covered_amount || prevent_show_amount;
  // The instrument may be null, in which case both arguments are undefined.
  const openInstrument = useRedirect(instrument?.symbol, instrument?.category);
  // The texts are formatted for the reader's locale. The `type` returned here, not the one in
  // `transaction`, is used for the badge and the description.
  const { amount, relativeValue, title, type, withRelative } = useActivityTransactionData({
    ...transaction,
    locale,
  });
  // The disabled card is a plain `View`, so the props for pressing are spread only in the other
  // case.
  const Card = disabled ? View : Touchable;
  // With a remove button, the card has no button role but can still be pressed. The caller's
  // `onPress` takes precedence over opening the instrument.
  return (
    <Card
      {...(!disabled && {
        // A button can't contain other buttons.
        accessibilityRole: onDelete ? undefined : 'button',
        activeOpacity: 1,
        onPress: onPress ?? openInstrument,
      })}
      style={[styles.card, style]}
      testID={TEST_IDS.POST.TRANSACTION.VIEW}
    >
      {toggleCovered && !prevent_show_amount && (
        <CoveredAmount covered={covered} style={styles.toggle} toggleCovered={toggleCovered} />
      )}
      <View style={[styles.row, onDelete && prevent_show_amount && styles.besideRemove]}>
        <TransactionLogo instrument={instrument} type={type} />
        <View style={styles.texts}>
          <View style={styles.line}>
            <Typography.Headline numberOfLines={1} size="medium" style={styles.title}>
              {title}
            </Typography.Headline>
            <SensitiveInfo covered={covered} height={18} sensitive width={76}>
              <Typography.Numeric size="medium">{amount}</Typography.Numeric>
            </SensitiveInfo>
          </View>
          <View style={[styles.line, styles.secondLine]}>
            <View style={styles.description}>
              <Description
                category={instrument?.category}
                covered={covered}
                locale={locale}
                price={transaction.price}
                priceCurrency={transaction.price_currency}
                timestamp={transaction.timestamp}
                transaction_type={type}
                units={transaction.units}
              />
            </View>
            {withRelative && <RelativeReturn size="small" value={relativeValue} />}
          </View>
        </View>
      </View>
      {onDelete && (
        <Touchable
          accessibilityLabel={t('shared:remove')}
          accessibilityRole="button"
          onPress={onDelete}
          style={styles.remove}
          testID={TEST_IDS.POST.TRANSACTION.CLOSE_BUTTON}
        >
          <SvgContainer>
            <XOutlined />
          </SvgContainer>
        </Touchable>
      )}
    </Card>
  );
};

/**
 * The remove button lies over the top right corner. If the amount can't be revealed, no toggle row
 * pushes the first line down, so `besideRemove` adds 28 to the card's padding of 16 and the amount
 * ends 44 from the edge, clear of the icon. The title may shrink and is cut to one line, which
 * leaves the amount its full width.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  card: {
    padding: 16,
    borderColor: palette.activityTransactionBorder,
    borderRadius: 6,
    borderWidth: 1,
  },
  toggle: { alignSelf: 'flex-start', marginBottom: 20 },
  row: { flexDirection: 'row', alignItems: 'center' },
  besideRemove: { paddingRight: 28 },
  texts: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  secondLine: { marginTop: 3 },
  title: { flexShrink: 1, marginRight: 8 },
  description: { flexShrink: 1, marginRight: 8 },
  remove: { position: 'absolute', top: 11, right: 11 },
}));
