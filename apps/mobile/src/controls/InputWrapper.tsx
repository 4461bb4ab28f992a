import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import { type ComponentProps, type ReactNode, useId, useState } from 'react';
import { type StyleProp, View, type ViewProps, type ViewStyle } from 'react-native';
import { FieldContext } from './field-context';

type TypographyProps = ComponentProps<typeof Typography>;

export type InputWrapperProps = {
  /** A text, or an element that is rendered as it is. */
  label?: ReactNode;
  labelProps?: TypographyProps;
  /** The form can't be sent while this is empty. */
  required?: boolean;
  /** The translated text. */
  error?: string;
  errorProps?: TypographyProps;
  classes?: { container?: StyleProp<ViewStyle>; content?: StyleProp<ViewStyle> };
  onLayout?: ViewProps['onLayout'];
  children?: ReactNode;
};

/** The frame of a field: its label, the area of its control, and its error. */
export const InputWrapper = ({
  label,
  labelProps,
  required = false,
  error,
  errorProps,
  classes,
  onLayout,
  children,
}: InputWrapperProps) => {
  const styles = useStyles();
  const id = useId();
  const [isFocused, setFocused] = useState(false);
  const field = {
    label: typeof label === 'string' ? label : undefined,
    labelId: label ? `${id}label` : undefined,
    error,
    errorId: error ? `${id}error` : undefined,
    isRequired: required,
    setFocused,
  };
  return (
    <View onLayout={onLayout} style={[styles.container, classes?.container]}>
      {field.label ? (
        <Typography
          color="secondary"
          id={field.labelId}
          size="medium"
          weight="bold"
          {...labelProps}
          style={[styles.label, labelProps?.style]}
        >
          {label}
        </Typography>
      ) : (
        label && <View id={field.labelId}>{label}</View>
      )}
      <View
        style={[
          styles.content,
          Boolean(error) && styles.failed,
          isFocused && styles.focused,
          isFocused && Boolean(error) && styles.focusedFailed,
          classes?.content,
        ]}
      >
        <FieldContext value={field}>{children}</FieldContext>
      </View>
      {/*
       * Always mounted, because screen readers only announce changes of an existing live region.
       */}
      <View aria-live="polite" pointerEvents="none" style={styles.error}>
        {Boolean(error) && (
          <Typography
            adjustsFontSizeToFit
            color="error"
            id={field.errorId}
            numberOfLines={1}
            size="medium"
            {...errorProps}
          >
            {error}
          </Typography>
        )}
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  container: { width: '100%' },
  label: { marginBottom: 11 },
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderWidth: 1.5,
    borderColor: 'transparent',
    borderRadius: 4,
    backgroundColor: palette.inputBg,
  },
  failed: { borderColor: palette.errorText },
  focused: { outlineColor: palette.focusOutline, outlineStyle: 'solid', outlineWidth: 2 },
  focusedFailed: { outlineColor: palette.focusOutlineError },
  // Takes no space, so that an error doesn't move the content below.
  error: { position: 'absolute', top: '100%', width: '100%' },
}));
