import { createDynamicStyles, Touchable, Typography } from '@korvane/ui-kit';
import { applyAlpha } from '@korvane/ui-kit/constants';
import type { StyleProp, ViewStyle } from 'react-native';

type Props = {
  text: string;
  checked: boolean;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** A step of the checklist. A completed one stays in the list, crossed out. */
export const CheckboxItem = ({ text, checked, onPress, style, testID }: Props) => {
  const styles = useStyles();
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityState={{ disabled: checked }}
      disabled={checked}
      onPress={onPress}
      style={[styles.row, checked && styles.done, style]}
      testID={testID}
    >
      <Typography.Headline
        color={checked ? 'secondary' : undefined}
        lineThrough={checked}
        size="medium"
        style={styles.text}
      >
        {text}
      </Typography.Headline>
    </Touchable>
  );
};

const useStyles = createDynamicStyles(({ palette }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 48,
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: palette.divider,
    borderRadius: 6,
  },
  done: { borderColor: applyAlpha(palette.divider, 0.2) },
  text: { flex: 1 },
}));
