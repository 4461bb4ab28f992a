import { IS_ANDROID } from '@korvane/platform';
import { Children, type ReactNode, type Ref } from 'react';
import {
  type HostInstance,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type TouchableOpacityProps,
  View,
  type ViewStyle,
} from 'react-native';
import type { IconElement } from '../../icons/create-icon';
import { RStyleSheet } from '../../styles/style-sheet';
import { useTheme } from '../../theme/ThemeProvider';
import type { ColorVariant } from '../../variants';
import { Spinner } from '../Spinner/Spinner';
import { SvgContainer } from '../SvgContainer';
import { Touchable } from '../Touchable';
import type { TypographyProps } from '../Typography/Base';
import { ButtonText } from './ButtonText';
import { getButtonColors } from './button-colors';
import {
  type ButtonContentAlign,
  type ButtonSize,
  type ButtonType,
  buttonSizeToSpinnerSize,
} from './values';

export type ButtonProps = Omit<TouchableOpacityProps, 'style'> & {
  style?: StyleProp<ViewStyle>;
  type?: ButtonType;
  size?: ButtonSize;
  color?: ColorVariant;
  contentAlign?: ButtonContentAlign;
  /** Shows a spinner. The button keeps its size and can't be pressed. */
  loading?: boolean;
  /** Only looks like a button, and is part of something larger that can be pressed. */
  noop?: boolean;
  /** As wide as its parent. */
  block?: boolean;
  /** Has a minimum width, even for a short label. */
  strictWidth?: boolean;
  iconStart?: IconElement;
  iconEnd?: IconElement;
  textTransform?: TypographyProps['transform'];
  /** Its colour is also used for the icons and the spinner. */
  textStyle?: StyleProp<TextStyle>;
  contentStyle?: StyleProp<ViewStyle>;
  /** `beforeContentMask` is drawn below the content, `afterContentMask` above it. */
  beforeContentMask?: ReactNode;
  afterContentMask?: ReactNode;
  ref?: Ref<HostInstance>;
};

const ICON_SIZES: Record<ButtonSize, number> = { hero: 24, large: 24, medium: 20, small: 16 };
const ICON_GAP = 8;
/** How far above or below a button a finger may touch the screen, so that low ones can be hit. */
const HIT_SLOPS: Record<ButtonSize, number> = { hero: 0, large: 4, medium: 6, small: 10 };
const PLAINTEXT_HIT_SLOP = 12;
/** The same for the left and the right, where other controls are closer. */
const SIDE_HIT_SLOP = 8;

export const Button = ({
  type = 'filled',
  size = 'medium',
  color = 'primary',
  contentAlign = 'center',
  disabled = false,
  loading = false,
  noop = false,
  block = false,
  strictWidth = false,
  iconStart,
  iconEnd,
  textTransform,
  textStyle,
  contentStyle,
  style,
  accessibilityState,
  beforeContentMask,
  afterContentMask,
  children,
  ref,
  ...props
}: ButtonProps) => {
  const { palette } = useTheme();
  // `loading` and `noop` don't change the colours.
  const colors = getButtonColors(palette, type, color, disabled);
  const contentColor = StyleSheet.flatten(textStyle)?.color || colors.label;
  const isDisabled = disabled || loading;
  const iconSize = ICON_SIZES[size];
  const slop = type === 'plaintext' ? PLAINTEXT_HIT_SLOP : HIT_SLOPS[size];
  // Keeps the label in the middle if only the other side has an icon.
  const iconSpace = contentAlign === 'spacebetween' && (
    <View style={{ width: iconSize + ICON_GAP }} />
  );
  // Screen readers would announce a button inside another one as well.
  const Frame = noop ? View : Touchable;
  return (
    <Frame
      {...(!noop && {
        ref,
        accessibilityRole: 'button',
        accessibilityState: { disabled: isDisabled, busy: loading, ...accessibilityState },
        disabled: isDisabled,
        hitSlop: { top: slop, right: SIDE_HIT_SLOP, bottom: slop, left: SIDE_HIT_SLOP },
        // Android says only "busy" if a button without a name of its own is loading.
        accessibilityLabel: IS_ANDROID && loading ? readTexts(children) : undefined,
      })}
      {...props}
      style={[
        styles.button,
        strictWidth && styles.strictWidth,
        block && styles.block,
        sizes[size],
        { backgroundColor: colors.background, borderColor: colors.border },
        type === 'outlined' && styles.outlined,
        type === 'plaintext' && styles.plaintext,
        style,
      ]}
    >
      {beforeContentMask}
      <View
        style={[
          styles.content,
          loading && styles.hidden,
          block && styles.contentBlock,
          contentAligns[contentAlign],
          contentStyle,
        ]}
      >
        {iconStart ? (
          <SvgContainer size={iconSize} style={{ marginRight: ICON_GAP, color: contentColor }}>
            {iconStart}
          </SvgContainer>
        ) : (
          iconSpace
        )}
        <ButtonText
          size={size}
          transform={textTransform}
          style={[{ color: colors.label }, textStyle]}
        >
          {children}
        </ButtonText>
        {iconEnd ? (
          <SvgContainer
            size={iconSize}
            color={contentColor}
            style={{ marginLeft: ICON_GAP, color: contentColor }}
          >
            {iconEnd}
          </SvgContainer>
        ) : (
          iconSpace
        )}
      </View>
      {loading && (
        // `aria-busy` on the button already tells screen readers.
        <View aria-hidden style={RStyleSheet.absoluteFill}>
          <Spinner
            size={buttonSizeToSpinnerSize(size)}
            color={contentColor}
            style={RStyleSheet.absoluteFill}
          />
        </View>
      )}
      {afterContentMask}
    </Frame>
  );
};

const readTexts = (children: ReactNode) =>
  Children.toArray(children)
    .filter((child) => typeof child !== 'object')
    .join('') || undefined;

const styles = RStyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 4,
    overflow: 'hidden',
  },
  strictWidth: { minWidth: 120 },
  block: { width: '100%', minWidth: '100%' },
  outlined: { borderWidth: 1 },
  plaintext: { height: 'auto', paddingHorizontal: 0 },
  // Can shrink, so that a long label does as well.
  content: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  contentBlock: { flex: 1 },
  hidden: { opacity: 0 },
});

const sizes = RStyleSheet.create({
  hero: { height: 48, paddingHorizontal: 16 },
  large: { height: 40, paddingHorizontal: 16 },
  medium: { height: 32, paddingHorizontal: 8 },
  small: { height: 24, paddingHorizontal: 8 },
});

const contentAligns = RStyleSheet.create({
  left: { justifyContent: 'flex-start' },
  center: { justifyContent: 'center' },
  right: { justifyContent: 'flex-end' },
  spacebetween: { justifyContent: 'space-between' },
});
