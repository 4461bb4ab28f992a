import { ActivityIndicator, Pressable, type PressableProps } from 'react-native';
import { createDynamicStyles } from './styles';
import { Typography } from './Typography';
import { useTheme } from './theme';

type ButtonProps = Omit<PressableProps, 'children' | 'style'> & {
  children: string;
  type?: 'filled' | 'text';
  /** Work is under way: the button keeps its place and can't be pressed again. */
  loading?: boolean;
};

export const Button = ({
  children,
  type = 'filled',
  loading = false,
  disabled,
  ...props
}: ButtonProps) => {
  const styles = useStyles();
  const { palette } = useTheme();
  const isFilled = type === 'filled';
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={children}
      accessibilityState={{ busy: loading, disabled: Boolean(disabled || loading) }}
      {...props}
      disabled={disabled || loading}
      style={({ pressed }) => [
        styles.button,
        isFilled && (disabled ? styles.filledDisabled : styles.filled),
        pressed && { opacity: 0.7 },
      ]}
    >
      {loading ? (
        <ActivityIndicator color={isFilled ? palette.buttonPrimaryLabel : palette.buttonPrimary} />
      ) : (
        <Typography weight="bold" style={isFilled ? styles.filledLabel : styles.label}>
          {children}
        </Typography>
      )}
    </Pressable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  button: {
    height: 48,
    paddingHorizontal: 16,
    borderRadius: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  filled: { backgroundColor: palette.buttonPrimary },
  filledDisabled: { backgroundColor: palette.buttonPrimaryDisabled },
  filledLabel: { color: palette.buttonPrimaryLabel },
  label: { color: palette.buttonPrimary },
}));
