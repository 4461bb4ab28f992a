import { createDynamicStyles, useTheme } from '@korvane/ui-kit';
import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';

type Props = Omit<TextInputProps, 'onChange' | 'onChangeText'> & {
  name: string;
  placeholder: string;
  onChange(value: string, name: string): void;
};

/** A text field that tells each change together with its name, so that a form needs one handler. */
export const TextInput = ({ name, placeholder, onChange, ...props }: Props) => {
  const styles = useStyles();
  const { isDark, palette } = useTheme();
  return (
    <NativeTextInput
      accessibilityLabel={placeholder}
      keyboardAppearance={isDark ? 'dark' : 'light'}
      placeholder={placeholder}
      placeholderTextColor={palette.inputPlaceholderText}
      style={styles.input}
      {...props}
      onChangeText={(value) => onChange(value, name)}
    />
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  input: {
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 4,
    backgroundColor: palette.inputBg,
    color: palette.textPrimary,
    fontSize: 15,
    outlineColor: palette.focusOutline,
  },
}));
