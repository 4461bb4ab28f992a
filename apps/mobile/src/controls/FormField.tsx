import { createDynamicStyles, Typography } from '@korvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type Props = {
  /** A text, or an element that is rendered as it is. */
  label?: ReactNode;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
};

/** A labelled row that shows the chosen value. */
export const FormField = ({ label, children, style, contentStyle }: Props) => {
  const styles = useStyles();
  return (
    <View style={style}>
      {typeof label === 'string' && label ? (
        <Typography.Headline color="secondary" size="small">
          {label}
        </Typography.Headline>
      ) : (
        label || null
      )}
      <View style={[styles.content, Boolean(label) && styles.labelled, contentStyle]}>
        {children}
      </View>
    </View>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  content: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 6,
    backgroundColor: palette.inputBg,
  },
  labelled: { marginTop: 11 },
}));
