/*
 * Draws a pill with the logo and name of an instrument, which opens the instrument when pressed
 * unless navigation is disabled. The symbol serves the link and the remove button, while the
 * remaining properties identify the instrument whose logo and name are looked up.
 */
import { useTranslation } from '@korvane/translations';
import { createDynamicStyles, Touchable, Typography, type TypographyProps } from '@korvane/ui-kit';
import { XOutlined } from '@korvane/ui-kit/icons/XOutlined';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { SecurityLogo } from '../../components/Instrument/SecurityLogo';
import { type InstrumentRecord, useInstrument } from '../../components/Instrument/use-instrument';
import { useRedirect } from '../../components/Instrument/use-redirect';
import { SvgContainer } from '../../controls/SvgContainer';

type Props = InstrumentRecord & {
  symbol: string;
  /** Called by the remove button. Without it, there is no such button. */
  onClose?: (symbol: string) => void;
  disableNavigate?: boolean;
  classes?: { container?: StyleProp<ViewStyle> };
  /**
   * Can replace the default size and line limit, but not the style, which is set after it.
   */
  textProps?: TypographyProps;
  testID?: string;
};

/** An instrument that a post is about. */
export const SecurityBadge = ({
  symbol,
  onClose,
  disableNavigate = false,
  classes,
  textProps,
  testID,
  ...instrument
}: Props) => {
  const { t } = useTranslation();
  const styles = useStyles();
  const { logo, name } = useInstrument(instrument);
  // Called even if navigation is disabled, because hooks must run in the same order on every
  // render.
  const open = useRedirect(symbol, instrument.category);
  // A plain View has no press handler and no link role, so screen readers don't announce a link
  // that leads nowhere.
  const Pill = disableNavigate ? View : Touchable;
  return (
    <Pill
      {...(!disableNavigate && { onPress: open, role: 'link' })}
      style={[styles.pill, classes?.container]}
      testID={testID}
    >
      <SecurityLogo size="small" source={logo} />
      <Typography.Headline numberOfLines={1} size="small" {...textProps} style={styles.name}>
        {name}
      </Typography.Headline>
      {onClose && (
        <Touchable
          accessibilityRole="button"
          aria-label={`${t('shared:remove')}: ${name}`}
          hitSlop={10}
          onPress={() => onClose(symbol)}
          testID={`${testID}_CLOSE_BTN`}
        >
          <SvgContainer size={16}>
            <XOutlined />
          </SvgContainer>
        </Touchable>
      )}
    </Pill>
  );
};

/**
 * The name may shrink within the pill's maximum width, so a long one is cut and leaves room for
 * the remove button.
 */
const useStyles = createDynamicStyles(({ palette }) => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 8,
    maxWidth: '100%',
    minHeight: 32,
    paddingHorizontal: 8,
    borderRadius: 100,
    backgroundColor: palette.instrumentBadgeBackground,
  },
  name: { flexShrink: 1 },
}));
