/*
 * Draws the inside of a toast: a badge with an icon, a title, a text and a bar for the time left.
 * What the toast brings along wins over the defaults that `getKind` finds for its type. The bar
 * only pictures `duration`; nothing here closes the toast.
 */
import { IS_IOS } from '@korvane/platform';
import { useTranslation } from '@korvane/translations';
import {
  ProgressBar,
  RStyleSheet,
  Touchable,
  Typography,
  useProgressBarFilledStyles,
  useTheme,
} from '@korvane/ui-kit';
import { CoreColor } from '@korvane/ui-kit/constants';
import { useEffect } from 'react';
import { AccessibilityInfo, View } from 'react-native';
import { SvgContainer } from '../SvgContainer';
import type { ShownToast } from './event-manager';
import { getKind } from './kinds';

/** The content of a toast. */
export const BaseToast = ({
  type,
  isConnected,
  duration,
  config,
  onPress,
  ...given
}: ShownToast) => {
  const { t } = useTranslation();
  const kind = getKind(type, isConnected);
  // Only undefined falls back to the default. With `??`, a toast that passes null to have no icon
  // would get the default one.
  const icon = given.icon === undefined ? kind.icon : given.icon;
  // The kinds for the network have no colour, so they end up with 'default', which also changes
  // the icon's colour below.
  const color = given.color ?? kind.color ?? 'default';
  const title = given.title ?? (kind.titleKey && t(kind.titleKey));
  // An empty text is replaced by the default, while an empty title is kept and hides the headline.
  // A kind without a key leaves the value undefined, and nothing is drawn for it.
  const text = given.text || (kind.textKey && t(kind.textKey));
  const fill = useProgressBarFilledStyles(color);
  const { palette } = useTheme();

  // iOS doesn't announce new content by itself.
  useEffect(() => {
    // The fallbacks keep the word "undefined" from being spoken when a toast has no title or no
    // text.
    if (IS_IOS) AccessibilityInfo.announceForAccessibility(`${title ?? ''} ${text ?? ''}`);
  }, [title, text]);

  // Without an action, a plain `View` doesn't claim the touch, so it can reach the handlers that
  // `SlidingToast` puts around this content.
  const Area = onPress ? Touchable : View;
  return (
    <Area onPress={onPress} style={styles.toast} testID={given.testID ?? kind.testID}>
      <View style={styles.head}>
        <View style={[styles.badge, fill]}>
          {icon && (
            <SvgContainer
              // The default fill is white in the dark theme.
              color={color === 'default' ? palette.textContrast : CoreColor.WHITE}
              size={16}
            >
              {icon}
            </SvgContainer>
          )}
        </View>
        {Boolean(title) && (
          <Typography.Headline size="medium" style={styles.title}>
            {title}
          </Typography.Headline>
        )}
      </View>
      {Boolean(text) && <Typography size="medium">{text}</Typography>}
      {config.autoHide && !kind.hidesTime && (
        <ProgressBar color={color} duration={duration} initial isSteady percent={0} reverse />
      )}
    </Area>
  );
};

const styles = RStyleSheet.create({
  toast: {
    gap: 8,
    padding: 12,
    // Keeps a swipe from selecting text. Not set on the animated view around it, because that would
    // make it an inline style, which Safari ignores.
    userSelect: 'none',
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  badge: {
    width: 24,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
  },
});
