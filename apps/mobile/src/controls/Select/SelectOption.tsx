import {
  CachedImage,
  createDynamicStyles,
  type SvgContainerProps,
  Touchable,
  Typography,
  useTheme,
} from '@korvane/ui-kit';
import type { ComponentProps, ReactNode } from 'react';
import type { ImageSourcePropType, StyleProp, ViewStyle } from 'react-native';
import { SvgContainer } from '../SvgContainer';

export type SelectOptionProps = {
  text?: string;
  icon?: SvgContainerProps['children'];
  image?: ImageSourcePropType;
  selected?: boolean;
  disabled?: boolean;
  /** The action can't be undone, so the option has a warning colour. */
  isDestructive?: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Props of the text and the icon. A `style` replaces the default one. */
  textProps?: Partial<ComponentProps<typeof Typography>>;
  iconProps?: Partial<SvgContainerProps>;
  testID?: string;
  children?: ReactNode;
};

/** An option of a select or a menu. */
export const SelectOption = ({
  text,
  icon,
  image,
  selected = false,
  disabled = false,
  isDestructive = false,
  onPress,
  style,
  textProps,
  iconProps,
  testID,
  children,
}: SelectOptionProps) => {
  const { palette } = useTheme();
  const styles = useStyles();
  const warning = isDestructive && !disabled ? palette.errorText : undefined;
  const color = selected ? palette.legacySelectedOption : warning;
  const dimmed = disabled && DIMMED;
  return (
    <Touchable
      accessibilityRole="menuitem"
      accessibilityState={{ disabled, selected }}
      disabled={disabled}
      onPress={onPress}
      style={[styles.option, style]}
      testID={testID}
    >
      {icon && (
        <SvgContainer color={color} style={[styles.icon, dimmed]} {...iconProps}>
          {icon}
        </SvgContainer>
      )}
      {image && <CachedImage source={image} style={[styles.image, dimmed]} />}
      {text && (
        <Typography style={[styles.text, color && { color }, dimmed]} weight="bold" {...textProps}>
          {text}
        </Typography>
      )}
      {children}
    </Touchable>
  );
};

/** Not part of the style sheet below, which would scale the number like a length. */
const DIMMED = { opacity: 0.5 };

const useStyles = createDynamicStyles(() => ({
  option: { flexDirection: 'row', alignItems: 'center', minHeight: 58 },
  icon: { marginRight: 16 },
  image: { width: 40, height: 40, marginRight: 8 },
  text: { marginTop: 2 },
}));
